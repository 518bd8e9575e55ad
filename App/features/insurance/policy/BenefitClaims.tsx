/*
 * Lists the claims made on one benefit as cards, in the order in which they are given, or shows
 * one centred line of text when there are none. A card has the status and day of its claim, and
 * where the claim carries a code, the code stands below with a button that copies it. No claim is
 * fetched or kept here, so the list changes when the parent passes other claims.
 */
import { dayText } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { copyText } from 'App/platform/sharing';
import type { BenefitClaim } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';

/** What the member has claimed of a benefit. */
export const BenefitClaims = ({ claims }: { claims: readonly BenefitClaim[] }) => (
  <View style={styles.list}>
    {claims.map((claim) => (
      <ClaimCard key={`${claim.createdAt} ${claim.meta?.code}`} claim={claim} />
    ))}
    {claims.length === 0 && <AppText tKey="benefit_no_claims" centered lighter />}
  </View>
);

/**
 * `meta` and its code may both be missing. The ternary turns an empty code into null as well,
 * because React Native does not take a bare string outside a text element.
 */
function ClaimCard({ claim: { status, createdAt, meta } }: { claim: BenefitClaim }) {
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <BookingStatusTag status={status} />
        <AppText caption lighter>
          {dayText(createdAt)}
        </AppText>
      </View>
      {meta?.code ? <DriverCode code={meta.code} /> : null}
    </Card>
  );
}

/**
 * `ClaimCard` draws this only for claims with a code. The call of `useT` has to stay in here,
 * since a hook may not be called conditionally in `ClaimCard` itself.
 */
function DriverCode({ code }: { code: string }) {
  const t = useT();
  const copy = () => {
    copyText(code);
    showFlashMessage(t('benefit_code_copied'), 'success');
  };
  return (
    <>
      <View style={[styles.row, styles.code]}>
        <AppText bold dark>
          {code}
        </AppText>
        <Tappable reach={12} onPress={copy} accessibilityLabel={t('benefit_copy_code')}>
          <PictureView picture={Images.copy} />
        </Tappable>
      </View>
      <AppText tKey="benefit_code_hint" caption lighter lh={18} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: Metrics.section },
  card: { gap: 12, padding: Metrics.section },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  code: { padding: 12, borderRadius: 8, backgroundColor: Colors.lightGreyLight },
});
