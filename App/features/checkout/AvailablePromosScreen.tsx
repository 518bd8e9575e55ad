import type { AnyParams, ScreenProps } from 'App/navigation/lazyScreen';
import { LongList } from 'App/platform/longList';
import type { PublicPromo } from 'App/services/records';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { NoPromos } from './promos/NoPromos';
import { PromoInput } from './promos/PromoInput';
import { PromoStyles } from './promos/PromoStyles';
import { PublicPromoCard } from './promos/PublicPromoCard';
import { withCode } from './promos/promoRules';
import { usePublicPromos } from './promos/usePublicPromos';

/** A promo may come twice, when the list has moved between two pages. */
const keyOf = ({ id }: PublicPromo, place: number) => `${place}${id}`;

interface AvailablePromosScreenProps extends Partial<ScreenProps<AnyParams>> {
  jumpTo?: (tab: 'my_promos') => void;
}

/** The promos that anybody may redeem. `jumpTo` leads to the member's own. */
export default function AvailablePromosScreen({ jumpTo }: AvailablePromosScreenProps) {
  const { promos, isLoading, isFailed, hasMore, loadNext } = usePublicPromos();
  const [typed, setTyped] = useState('');
  const [isTyping, setTyping] = useState(false);
  const shown = useMemo(() => withCode(promos, typed), [promos, typed]);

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
        // After a failure only the person asks again.
        onNearEnd={() => !isFailed && void loadNext()}
        contentStyle={PromoStyles.list}
      />
    </View>
  );
}

const SMALL = { flex: 0, marginTop: 12 } as const;
