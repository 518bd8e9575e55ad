/*
 * Lists the promos that the member holds, filtered by the typed text and ordered for the service
 * of the checkout. The choice lives in the parent: a press calls `setChosen`, and `chosen` comes
 * back to mark the card. Above the cards, the header tells of a failed renewal, offers to use no
 * promo and says when nothing matches.
 */
import { LongList } from 'App/platform/longList';
import type { UserPromo } from 'App/services/records';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { AppText } from 'App/ui/text/AppText';
import { useMemo } from 'react';
import type { PromoChoice, PromoTabParams } from '../params';
import { NoPromoRow, PromoCard } from './PromoCard';
import { PromoStyles } from './PromoStyles';
import {
  isChosen,
  isSelectable,
  NO_PROMO,
  offersNoPromo,
  type PromoService,
  shownPromos,
} from './promoRules';

interface UserPromoListProps {
  list: readonly UserPromo[];
  typed: string;
  service: PromoService;
  params: NonNullable<PromoTabParams>;
  chosen: PromoChoice;
  setChosen: (choice: PromoChoice) => void;
  /** The last request has failed, so the list is from an earlier one. */
  isOutdated?: boolean;
  onRetry?: () => void;
}

/**
 * The code is part of the key because an id can be empty, and promos without one would otherwise
 * share a key.
 */
const keyOf = ({ id, code }: UserPromo) => `${id}${code}`;

export function UserPromoList(props: UserPromoListProps) {
  const { list, typed, service, params, chosen, setChosen, isOutdated = false, onRetry } = props;
  const { checkout, type = 'normal', defaultPolicy } = params;
  const shown = useMemo(() => shownPromos(list, service, typed), [list, service, typed]);

  // A press picks the promo only for the type 'normal', which is also the default; the other types
  // set NO_PROMO.
  const choose = ({ id, code }: UserPromo) => setChosen(type === 'normal' ? { id, code } : NO_PROMO);
  const drawPromo = (promo: UserPromo) => (
    <PromoCard
      promo={promo}
      isChosen={checkout && isChosen(promo, chosen)}
      onChoose={isSelectable(promo, service) ? () => choose(promo) : undefined}
    />
  );
  // offersNoPromo gets the full `list` and not `shown`, so typing a filter can't make the row for
  // no promo come or go.
  const header = (
    <>
      <ListEnd isFailed={isOutdated} hasMore={isOutdated} onRetry={onRetry} failure="promos_not_renewed" />
      {offersNoPromo(list, params) && (
        <NoPromoRow
          policy={defaultPolicy?.name}
          isChosen={chosen.id === null && chosen.code === null}
          onChoose={() => setChosen(NO_PROMO)}
        />
      )}
      {shown.length === 0 && <AppText tKey="code_not_held" centered />}
    </>
  );
  return (
    <LongList
      data={shown}
      keyOf={keyOf}
      renderRow={drawPromo}
      header={header}
      contentStyle={PromoStyles.list}
    />
  );
}
