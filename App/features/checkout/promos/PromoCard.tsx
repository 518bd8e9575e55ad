/*
 * Draws the member's promos as cards, along with the row for using no promo. In the checkout both
 * are built on the same radio card, so they look and behave alike; elsewhere a promo is a plain
 * card without a circle. The cards hold no choice themselves: they get `isChosen` and report a
 * press through `onChoose`. The name and the code are exported for other cards to share.
 */
import { local } from 'App/base/time';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import type { UserPromo } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PromoStyles } from './PromoStyles';
import { codeSize } from './promoRules';

interface ChoiceProps {
  isChosen: boolean;
  /** Undefined when this promo can't be chosen. */
  onChoose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * One radio button in the shape of a card. A missing `onChoose` both disables the press and dims
 * the card, so callers need no separate flag; the circle still shows `isChosen` in that case.
 */
function Choice({ isChosen, onChoose, style, children }: ChoiceProps) {
  return (
    <Tappable accessibilityRole="radio" aria-checked={isChosen} disabled={!onChoose} onPress={onChoose}>
      <Card style={[PromoStyles.promoItem, style, !onChoose && PromoStyles.dimmed]}>
        <View
          style={[PromoStyles.circle, isChosen ? PromoStyles.checkedCircle : PromoStyles.uncheckedCircle]}
        >
          {isChosen && <PictureView picture={Images.checked} />}
        </View>
        {children}
      </Card>
    </Tappable>
  );
}

interface PromoCardProps extends Pick<ChoiceProps, 'onChoose'> {
  promo: UserPromo;
  /** Undefined outside the checkout, where the card is not a radio button. */
  isChosen?: boolean;
}

export function PromoCard({ promo, isChosen, onChoose }: PromoCardProps) {
  const { name, code, description, expires, isMFT } = promo;
  const details = (
    <View style={PromoStyles.promoDetails}>
      <PromoName name={name} />
      <PromoCodeText code={code} />
      {description ? <AppText baseLight>{description}</AppText> : null}
      {expires ? (
        <AppText
          tKey="promo_valid_till"
          value={{ date: local(expires).format('D MMM YYYY') }}
          lighter
          italic
        />
      ) : null}
      {isMFT && <FirstBookingTag />}
    </View>
  );
  // The test is for undefined and not for any falsy value, because false stands for a radio button
  // that is not chosen.
  if (isChosen === undefined) return <Card style={PromoStyles.promoItem}>{details}</Card>;
  return (
    <Choice isChosen={isChosen} onChoose={onChoose}>
      {details}
    </Choice>
  );
}

export const PromoName = ({ name }: { name: string }) => (
  <View style={PromoStyles.nameRow}>
    <AppText bold dark shrink>
      {name}
    </AppText>
    <BookingStatusTag status="booking_promo" />
  </View>
);

const FirstBookingTag = () => (
  <View style={PromoStyles.mftTagContainer}>
    <AppText tKey="first_booking_only" caption fw700 style={PromoStyles.mftTagText} />
  </View>
);

interface NoPromoRowProps extends Pick<ChoiceProps, 'isChosen' | 'onChoose'> {
  /** Name of the host's discount, which applies without a promo. */
  policy?: string;
}

/**
 * Without a policy name the text says that no promo is needed. Taking `policy` out of the props
 * leaves just the radio button's own ones to pass on.
 */
export const NoPromoRow = ({ policy, ...choice }: NoPromoRowProps) => (
  <Choice {...choice} style={PromoStyles.noneItem}>
    <AppText
      tKey={policy ? 'price_policy_discount' : 'no_promo_needed'}
      value={{ name: policy }}
      dark
      shrink
    />
  </Choice>
);

/**
 * The size of the letters depends on the width that the layout gives, so it is undefined on the
 * first render and set once onLayout reports. Ten letters get size 12 in a width of 100, and 14 in
 * 300.
 */
export function PromoCodeText({ code }: { code: string }) {
  const [size, setSize] = useState<number>();
  return (
    <View onLayout={({ nativeEvent }) => setSize(codeSize(nativeEvent.layout.width, code))}>
      <AppText fs={size} fw400 dark numberOfLines={1}>
        {code}
      </AppText>
    </View>
  );
}
