/*
 * Draws the field for a promo code with a button that sends it. The text and the focus belong to
 * the parent, while this row owns the request and whether the window of a linked promo is open. A
 * complete link fills the field and opens that window, and from there on both ways of adding end
 * in the same `add`.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PromoLink } from '../params';
import { PromoDetailsModal } from './PromoDetailsModal';
import { PromoInput } from './PromoInput';
import { codeOf, completeLink, type PromoBooking } from './promoRules';
import { useAddPromo } from './useAddPromo';

interface AddPromoRowProps {
  typed: string;
  setTyped: (code: string) => void;
  isTyping: boolean;
  setTyping: (isTyping: boolean) => void;
  link?: PromoLink;
  booking: PromoBooking;
}

/** Adds a promo by the code that the member has typed, or that came with a link. The text also filters the list below. */
export function AddPromoRow({ typed, setTyped, isTyping, setTyping, link, booking }: AddPromoRowProps) {
  const t = useT();
  // Memoised because the effect below compares promos by identity: a new object on each render
  // would overwrite what the member types and open the window again after they close it.
  const promo = useMemo(() => completeLink(link), [link]);
  const [isPromoShown, setPromoShown] = useState(false);
  const adding = useAddPromo(booking, () => setTyped(''));

  useEffect(() => {
    if (!promo) return;
    setTyped(promo.code);
    setPromoShown(true);
  }, [promo]);

  // Serves the button in the row as well as the one in the window. It sends the text of the field,
  // which the effect has already filled with the code of the link. Closing the window first
  // changes nothing when the press came from the row.
  const add = () => {
    setPromoShown(false);
    void adding.submit(codeOf(typed));
  };
  return (
    <>
      <PromoInput
        placeholder="search_add_promo"
        value={typed}
        onChange={setTyped}
        isFocused={isTyping}
        onFocusChange={setTyping}
        isReadOnly={adding.isSending}
      >
        <Tappable
          disabled={adding.isSending}
          onPress={add}
          accessibilityLabel={t('add_code_label')}
          style={styles.button}
        >
          {adding.isSending ? (
            <LoadingIndicator type="small" />
          ) : (
            <PictureView picture={isTyping ? Images.addPrimary : Images.addIcon} size={28} />
          )}
        </Tappable>
      </PromoInput>
      {promo && (
        <PromoDetailsModal
          route={promo}
          visible={isPromoShown}
          closeModal={() => setPromoShown(false)}
          addPromo={add}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
});
