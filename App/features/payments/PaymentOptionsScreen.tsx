/*
 * Lists the member's saved cards and lets them choose, unlink or add one. The entries are read
 * from the payment state of the store, while `useSavedMethods` supplies the loading flags and the
 * actions that the rows call. Adding a card happens on another screen, which gets the same
 * `checkout` flag as the hook. When opened with `external`, the screen also offers a button that
 * leads back once a card is primary.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import type { PaymentOptionsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { Divider } from 'App/ui/lists/Divider';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SavedCardRow } from './cards/SavedCardRow';
import { useSavedMethods } from './cards/useSavedMethods';
import { PaymentInstructionsModal } from './instructions/PaymentInstructionsModal';
import { PAYMENT_INSTRUCTIONS } from './instructions/texts';

export default function PaymentOptionsScreen({ route: { params } }: ScreenProps<PaymentOptionsParams>) {
  // The screen can be opened without params; both flags are then false, which means no proceed
  // button.
  const { checkout = false, external = false } = params ?? {};
  // May hold methods other than cards, so the code below tests `type` before it treats an entry as
  // a card.
  const { list } = useAppSelector(({ payment }) => payment);
  const { isWaiting, isFailed, load, choose, unlink } = useSavedMethods(checkout);
  const { bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  useScreenView('PaymentOptionScreen');

  // The early returns must stay below the hooks, because React needs the same hooks to run in each
  // render.
  if (isWaiting) return <LoadingIndicator type="small" style={styles.waiting} />;
  // A failed load takes over the screen only when the store has nothing to show. With entries from
  // before, the list stays usable and the failure is not shown here.
  if (isFailed && list.length === 0) return <LoadFailure text="network_error" onRetry={load} />;
  // The proceed button depends on two different tests. It appears when the list has an entry of
  // whatever type, but works only if a card is primary: a list with one card that isn't primary
  // shows it disabled. Pressing it just goes back; the choice was already made through `choose`.
  return (
    <View style={[styles.screen, { paddingBottom: bottom + Metrics.section }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText tKey="payment_options" title bold accessibilityRole="header" />
        <CardsHeading />
        <View style={styles.box}>
          <RadioGroup>
            {list
              .filter(({ type }) => type === 'card')
              .map((card) => (
                <Fragment key={card.id}>
                  <SavedCardRow item={card} selectOption={choose} unlinkOption={unlink} />
                  <Divider />
                </Fragment>
              ))}
          </RadioGroup>
          <Tappable onPress={() => openRoute('PGScreen', { checkout })} style={styles.add}>
            <PictureView picture={Images.plus} />
            <AppText tKey="add_credit_debit_card" bold caption primaryColor />
          </Tappable>
        </View>
      </ScrollView>
      {external && list.length > 0 && (
        <Button
          title="proceed_btn"
          disabled={!list.some(({ type, isPrimary }) => type === 'card' && isPrimary)}
          onPress={goBack}
          buttonStyles={styles.proceed}
        />
      )}
    </View>
  );
}

/** In Indonesia with a button that explains how to pay by card. */
function CardsHeading() {
  const t = useT();
  // Decides only whether the info button is drawn. The modal is mounted in other countries too,
  // but stays closed there, as nothing else calls `toggle`.
  const { code } = useCountry();
  const [isExplained, setExplained] = useState(false);
  // Serves both ways: the info button opens the modal with it, and the modal closes itself with
  // it.
  const toggle = () => setExplained(!isExplained);
  return (
    <View style={styles.heading}>
      <AppText tKey="credit_or_debit" caption bold />
      {code === 'ID' && (
        <Tappable reach={12} accessibilityLabel={t('more_information_label')} onPress={toggle}>
          <PictureView picture={Images.info_circle} />
        </Tappable>
      )}
      <PaymentInstructionsModal
        instructions={PAYMENT_INSTRUCTIONS.credit_card.all}
        visible={isExplained}
        toggle={toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { marginTop: Metrics.section },
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  box: { borderWidth: 1, borderColor: Colors.lightGrey, borderRadius: 4 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
  proceed: { marginHorizontal: Metrics.section },
});
