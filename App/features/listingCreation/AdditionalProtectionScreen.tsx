import type { TextKey } from 'App/base/translations/en';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { insuranceOf } from 'App/domain/car/hostListing';
import { hostShare } from 'App/domain/car/price';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { ListingInsurance } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTitles } from './StepTitles';

/** Whether an Indonesian host has said that the car is insured. Malaysian cars always are. */
export type AdditionalProtectionParams = { insuranceCovered: boolean } | undefined;

type Package = NonNullable<ListingInsurance['insurancePackage']>;

const SHIELD_BENEFITS = [
  'windows_mirros_coverage',
  'personal_accident_insurance',
  'towing_roadside_cost',
  'cost_coverage',
] as const;

/** The host's own insurance, or the app's. The share of the earnings depends on it. */
export default function AdditionalProtectionScreen({ route }: ScreenProps<AdditionalProtectionParams>) {
  const { code } = useCountry();
  const isMalaysia = code !== 'ID';
  const dispatch = useAppDispatch();
  const insurance = useAppSelector(({ car }) => insuranceOf(car.activeData ?? {}));
  const wantsShield =
    isMalaysia && (insurance?.insurancePackage ?? 'basic-protection') === 'extra-protection';
  const [chosen, setChosen] = useState<Package>(
    wantsShield || (isMalaysia && !insurance) ? 'extra-protection' : 'basic-protection',
  );
  const [isAsked, setAsked] = useState(false);

  const goOn = () => {
    setAsked(false);
    const isInsured = isMalaysia || route.params?.insuranceCovered;
    // Null makes the back end delete an insurance that it has already. Were it left out, that insurance would stay.
    const listingInsurance = isInsured ? { ...insurance, insurancePackage: chosen } : null;
    // What was typed of an insurance goes, too, once the host has said that there is none.
    dispatch(CarActions.carSet({ listingInsurance }, 'insurance'));
    openRoute(isMalaysia ? 'CarGPSScreen' : 'MoreDetailsScreen');
  };
  const explain = () =>
    openRoute('WebScreen', { link: isMalaysia ? WEB_LINKS.FaqInsurance : WEB_LINKS.HostID });
  const next = () => (isMalaysia && chosen === 'basic-protection' ? setAsked(true) : goOn());
  return (
    <FormPage
      button={
        <View style={styles.end}>
          <Tappable reach={12} onPress={explain}>
            <AppText tKey="am_i_protected" primaryColor centered lh={21} />
          </Tappable>
          <FormButton title="next_btn" onPress={next} />
        </View>
      }
    >
      <StepTitles title="additional_protection_title" />
      <RadioGroup style={styles.options}>
        <View style={styles.option}>
          <PackageTitle
            title="basic_protection"
            isChosen={chosen === 'basic-protection'}
            onChoose={() => setChosen('basic-protection')}
          />
          <Earnings share={hostShare(false)} />
          <Benefit text="car_is_covered_own_insurance" />
        </View>
        {isMalaysia ? (
          <View style={styles.option}>
            <PackageTitle
              title="korvi_shield_insurance_item"
              isChosen={chosen === 'extra-protection'}
              onChoose={() => setChosen('extra-protection')}
            />
            <Earnings share={hostShare(true)} />
            {SHIELD_BENEFITS.map((text) => (
              <Benefit key={text} text={text} />
            ))}
            {chosen === 'extra-protection' && (
              <View style={styles.notice}>
                <AppText tKey="insurance_handle_text" caption lh={18} />
              </View>
            )}
            <AppText tKey="team_to_handle_process" caption lighter lh={16} />
          </View>
        ) : (
          <View style={[styles.option, styles.later]}>
            <PackageTitle title="korvi_shield_insurance_item" isChosen={false}>
              <View style={styles.badge}>
                <AppText tKey="comming_soon" caption bold error />
              </View>
            </PackageTitle>
          </View>
        )}
      </RadioGroup>
      <ConfirmDialog
        visible={isAsked}
        subtitle="not_opt_out_korvi_popup_title"
        noBtn
        noBtnText="NO"
        btnText="yes_btn"
        onConfirmation={goOn}
        hideModal={() => setAsked(false)}
      />
    </FormPage>
  );
}

interface PackageTitleProps {
  title: TextKey;
  isChosen: boolean;
  /** Without it, the package can't be chosen yet. */
  onChoose?: () => void;
  children?: ReactNode;
}

const PackageTitle = ({ title, isChosen, onChoose, children }: PackageTitleProps) => (
  <Tappable
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={!onChoose}
    onPress={onChoose}
    style={styles.title}
  >
    <SelectionCircle isChosen={isChosen} />
    <AppText tKey={title} bold shrink />
    {children}
  </Tappable>
);

const Earnings = ({ share }: { share: number }) => (
  <AppText>
    <AppText tKey="you_will_earn" /> <AppText bold primaryColor>{`${share}% `}</AppText>
    <AppText tKey="of_your_booking_fee" />
  </AppText>
);

const Benefit = ({ text }: { text: TextKey }) => (
  <View style={styles.benefit}>
    <PictureView picture={Images.tick} size={16} />
    <AppText tKey={text} caption shrink />
  </View>
);

const styles = StyleSheet.create({
  options: { gap: Metrics.doubleSection, marginBottom: Metrics.doubleSection },
  option: { gap: Metrics.halfSection },
  later: { opacity: 0.5 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: Colors.error,
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  notice: { padding: Metrics.halfSection, borderRadius: 8, backgroundColor: Colors.critical },
  end: { gap: Metrics.section },
});
