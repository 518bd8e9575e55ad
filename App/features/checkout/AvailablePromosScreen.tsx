import type { AnyParams, ScreenProps } from 'App/navigation/lazyScreen';
import { LongList } from 'App/platform/longList';
import { api } from 'App/services/api';
import type { PublicPromo } from 'App/services/records';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { NoPromos } from './promos/NoPromos';
import { PromoInput } from './promos/PromoInput';
import { PromoStyles } from './promos/PromoStyles';
import { PublicPromoCard } from './promos/PublicPromoCard';
import { withCode } from './promos/promoRules';

const PAGE_SIZE = 10;

interface PublicPromos {
  promos: PublicPromo[];
  isLoading: boolean;
  isFailed: boolean;
  hasMore: boolean;
}

/** The public promos, loaded page by page. */
function usePublicPromos() {
  const [state, setState] = useState<PublicPromos>({
    promos: [],
    isLoading: true,
    isFailed: false,
    hasMore: true,
  });
  const pages = useRef({ loaded: 0, last: 1, isLoading: false });

  const loadNext = async () => {
    // The list calls this several times while a page is loading. Each page may be added only once.
    const { loaded, last, isLoading } = pages.current;
    if (isLoading || loaded >= last) return;
    pages.current.isLoading = true;
    setState((now) => ({ ...now, isLoading: true }));
    const answer = await api.getPublicPromos(loaded + 1, PAGE_SIZE);
    pages.current.isLoading = false;
    if (!answer.ok) return setState((now) => ({ ...now, isLoading: false, isFailed: true }));
    const { data, lastPage = 1 } = answer.data;
    pages.current = { loaded: loaded + 1, last: lastPage, isLoading: false };
    setState(({ promos }) => ({
      promos: [...promos, ...data],
      isLoading: false,
      isFailed: false,
      hasMore: loaded + 1 < lastPage,
    }));
  };
  useEffect(() => void loadNext(), []);

  return { ...state, loadNext };
}

/** Not the id alone: when a promo is added to the list meanwhile, the next page begins with the last promo of this one. */
const keyOf = ({ id }: PublicPromo, place: number) => `${place}${id}`;

interface AvailablePromosScreenProps extends Partial<ScreenProps<AnyParams>> {
  /** Opens the tab with the member's own promos. */
  jumpTo?: (tab: 'my_promos') => void;
}

/** The promos that anybody can add to theirs. */
export default function AvailablePromosScreen({ jumpTo }: AvailablePromosScreenProps) {
  const { promos, isLoading, isFailed, hasMore, loadNext } = usePublicPromos();
  const [typed, setTyped] = useState('');
  const [isTyping, setTyping] = useState(false);
  const shown = useMemo(() => withCode(promos, typed), [promos, typed]);

  // The code that somebody looks for may stand on any page. On phones a list that stays as short as it was asks for no more.
  useEffect(() => {
    if (typed && !isFailed) void loadNext();
  }, [typed, promos]);

  if (promos.length === 0) {
    if (isFailed && !isLoading) return <LoadFailure onRetry={loadNext} />;
    return (
      <NoPromos title="no_public_promos">
        {isLoading && <LoadingIndicator type="small" style={SMALL} />}
      </NoPromos>
    );
  }
  return (
    <View style={PromoStyles.page}>
      <PromoInput
        placeholder="search_promo"
        value={typed}
        onChange={setTyped}
        isFocused={isTyping}
        onFocusChange={setTyping}
      />
      <LongList
        data={shown}
        keyOf={keyOf}
        renderRow={({ name, code, description, expires, appName }) => (
          <PublicPromoCard {...{ name, code, description, jumpTo }} expiryDate={expires} app={appName} />
        )}
        header={shown.length === 0 && !hasMore ? <AppText tKey="code_not_public" centered /> : undefined}
        footer={
          <ListEnd {...{ isLoading, isFailed, hasMore }} onRetry={loadNext} failure="more_promos_failure" />
        }
        // After a failure, only the button below the list loads again.
        onNearEnd={() => !isFailed && void loadNext()}
        contentStyle={PromoStyles.list}
      />
    </View>
  );
}

const SMALL = { flex: 0, marginTop: 12 } as const;
