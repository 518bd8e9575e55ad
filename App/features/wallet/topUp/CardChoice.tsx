/*
 * Shows the member's cards in one of two looks: a single box with the card to be charged, or a
 * list in which a card can be chosen or unlinked. Both ask `chargedCard` which card that is, so
 * what they mark is what a top-up charges. Neither changes anything itself: each press goes to a
 * callback, and the new state arrives as a new `methods` list.
 */
import type { Id, PaymentMethod } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { PictureView } from 'App/ui/photos/Picture';
import type { Picture } from 'App/ui/theme/images/picture';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { WalletText } from '../components/WalletText';
import { useWallet } from '../config';
import { pictures } from '../pictures';
import { palette } from '../theme';
import { chargedCard, maskedNumber } from './rules';

/**
 * `methods` may also hold entries that are no cards, such as the wallet itself. `chargedCard` and
 * the list each filter by type, so the caller need not.
 */
interface MethodsProps {
  methods: readonly PaymentMethod[];
  /** Opens the app's page for cards. */
  manageCards: () => void;
}

/** The card that will be charged, in the look of the app around the wallet. */
export function PrimaryCardBox({ methods, manageCards }: MethodsProps) {
  const { fontColors, addCardColor } = useWallet();
  // Undefined when no card is saved. The box then invites the member to add one, with a plain
  // border and an arrow in place of the tick; a press opens the same page in both cases.
  const card = chargedCard(methods);
  return (
    <Tappable onPress={manageCards} style={[styles.box, { borderColor: card ? '#109999' : palette.border }]}>
      <View style={styles.texts}>
        <WalletText tKey="wallet_card" preset="SBbody1" color={fontColors.primary} />
        {card ? (
          <WalletText preset="body2" color={fontColors.dark}>
            {maskedNumber(card)}
          </WalletText>
        ) : (
          <WalletText tKey="wallet_add_card" preset="SBbody2" color={addCardColor} />
        )}
      </View>
      <PictureView picture={card ? pictures.tick : pictures.arrow} tint={card && '#109999'} />
    </Tappable>
  );
}

/**
 * Keyed by the brand in lower case. A brand without an entry, such as "amex", or a card without
 * metadata gets the general card picture in the list.
 */
const CARDS: Record<string, Picture> = { visa: pictures.visa, mastercard: pictures.mastercard };

interface CardListProps extends MethodsProps {
  /**
   * Not called for a card that is primary already, so a press on it sends no request.
   */
  makePrimary: (id: Id) => void;
  /**
   * Offered for each card that is not primary, even if it is the one that would be charged.
   */
  unlink: (id: Id) => void;
}

/** All saved cards, in the wallet's own look. */
export function CardList({ methods, manageCards, makePrimary, unlink }: CardListProps) {
  const { fontColors, addCardColor } = useWallet();
  // The rows compare with `===`, which works because `chargedCard` returns an element of `methods`
  // itself, not a copy. The marked card need not be primary: if the wallet is the default and
  // cards A and B are saved in that order, B is marked, yet pressing B still calls `makePrimary`.
  const charged = chargedCard(methods);
  return (
    <View>
      <RadioGroup>
        {methods
          .filter(({ type }) => type === 'card')
          .map((card) => (
            <View key={card.id} style={styles.row}>
              <Tappable
                accessibilityRole="radio"
                aria-checked={card === charged}
                onPress={() => !card.isPrimary && makePrimary(card.id)}
                style={styles.card}
              >
                <PictureView picture={CARDS[card.metadata?.brand ?? ''] ?? pictures.card} size={32} />
                <View style={styles.texts}>
                  <WalletText preset="SBbody1" color={fontColors.dark}>
                    {maskedNumber(card)}
                  </WalletText>
                  <WalletText preset="body2" color={fontColors.lighter}>
                    {card.metadata?.issuer}
                  </WalletText>
                </View>
                <PictureView
                  picture={card === charged ? pictures.chosen : pictures.notChosen}
                  tint={card === charged ? addCardColor : undefined}
                />
              </Tappable>
              {!card.isPrimary && (
                <Tappable reach={10} onPress={() => unlink(card.id)} style={styles.unlink}>
                  <WalletText
                    tKey="wallet_unlink"
                    preset="SBbody2"
                    color={fontColors.linkColor}
                    style={styles.underlined}
                  />
                </Tappable>
              )}
            </View>
          ))}
      </RadioGroup>
      <Tappable onPress={manageCards} style={styles.add}>
        <PictureView picture={pictures.plus} tint={addCardColor} />
        <WalletText tKey="wallet_add_credit_debit_card" preset="SBbody1" color={addCardColor} />
      </Tappable>
    </View>
  );
}

/**
 * The unlink text is a sibling of the pressable card, not its child, so that a press on it does
 * not choose the card as well. Being absolute, it takes no room in the row, whose `justifyContent`
 * centres it in height.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 61,
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flex: 1 },
  row: { justifyContent: 'center' },
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: 56 },
  /** Lies over the row, to the left of its mark. */
  unlink: { position: 'absolute', right: 24 + scale(12) },
  underlined: { textDecorationLine: 'underline' },
  add: { flexDirection: 'row', alignItems: 'center', gap: scale(8), minHeight: 48 },
});
