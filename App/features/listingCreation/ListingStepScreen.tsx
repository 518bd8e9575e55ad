import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { initSupportChat } from 'App/context/supportChat';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute, type RouteName } from 'App/navigation/openRoute';
import { openAddress } from 'App/platform/address';
import { onBackButton } from 'App/platform/backButton';
import { useIsHere } from 'App/requests/useIsHere';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import MyCarsActions from 'App/state/myCars';
import SettingActions from 'App/state/setting';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useFocusEffect, useNavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { StepIndicator } from './StepIndicator';

/** With `goBack` the way back leads to the screen before, otherwise to "My cars". */
export type ListingStepParams = { goBack?: boolean } | undefined;

const STEPS = [
  {
    label: 'listing_step_details_about_car_label',
    sublabel: 'listing_step_details_about_car_sublabel',
    screen: 'LocationScreen',
  },
  {
    label: 'listing_step_customize_sharing_preference_label',
    sublabel: 'listing_step_customize_sharing_preference_sublabel',
    screen: 'PricingScreen',
  },
  {
    label: 'listing_step_upload_photos_label',
    sublabel: 'listing_step_upload_photos_sublabel',
    screen: 'UploadPhotoScreen',
  },
] as const;

/** By the last step that is finished. */
const NEXT_SCREEN = ['PricingScreen', 'UploadPhotoScreen', 'PreviewScreen'] as const satisfies RouteName[];

/** Goes on with the listing that the host has begun, on this phone or another one. */
function useUnfinishedListing() {
  const t = useT();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();
  const [hasFailed, setFailed] = useState(false);
  const { fetching, activeData } = useAppSelector(({ car }) => car);
  const isOnlyElsewhere = useAppSelector(({ car, myCars }) => {
    const begun = myCars.list.filter(({ status }) => status === 'incomplete');
    return begun.length > 0 && !begun.some(({ uuid }) => uuid === car.uuid);
  });
  const resume = async () => {
    setFailed(false);
    const { uuid } = store.getState().car;
    const outcome = await dispatch(CarActions.carIncompleteRequest());
    setFailed(outcome.kind === 'failed');
    // On another device, this listing was submitted or deleted, and perhaps the next one begun.
    const isOver = outcome.kind === 'refused' || (outcome.kind === 'done' && outcome.data.uuid !== uuid);
    // If the host has opened a form meanwhile, its fields would be emptied: this page waits until they are back, and reads again.
    if (!isOver || !isHere() || !uuid || !store.getState().car.uuid) return;
    if (outcome.kind === 'refused') dispatch(CarActions.carReset());
    showFlashMessage(t('listing_over'), 'info');
  };
  useEffect(() => {
    const { status = 'incomplete' } = store.getState().car.activeData ?? {};
    if (status !== 'incomplete') dispatch(CarActions.carReset());
    dispatch(SettingActions.settingRequest());
  }, []);
  useKeepFresh(resume, { onVisit: resume });
  return {
    // Until the listing that was begun on another phone is known, the steps would begin a second one.
    isLookedFor: fetching === true && (!activeData || isOnlyElsewhere),
    /** What the host enters now would replace what they have entered on the other phone. */
    isUnread: hasFailed && isOnlyElsewhere,
    tryAgain: () => {
      // The listing may have been handed in there, or deleted.
      void dispatch(MyCarsActions.myCarsRequest());
      void resume();
    },
  };
}

/** Where the host begins to list a car, and comes back to after each part of it is saved. */
export default function ListingStepScreen({ route: { params } }: ScreenProps<ListingStepParams>) {
  const { top } = useSafeAreaInsets();
  const { isLookedFor, isUnread, tryAgain } = useUnfinishedListing();
  useScreenView('ListingScreen');

  const areCarsBelow = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === 'HostCarsScreen'),
  );
  const leave = () => {
    if (params?.goBack) return goBack();
    // Hosts who began on the host tab have no "My cars" below. It must not open above this page: its way back would lead
    // here again, and from here to "My cars", so that they could never leave.
    if (!areCarsBelow) openRoute('OverviewScreen');
    openRoute('HostCarsScreen');
  };
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          leave();
          return true;
        }),
      [params?.goBack, areCarsBelow],
    ),
  );

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={leave} />
      {isUnread ? <LoadFailure onRetry={tryAgain} /> : <Steps isLookedFor={isLookedFor} />}
    </View>
  );
}

/** What there is to do, with a button that leads to the next of it. */
function Steps({ isLookedFor }: { isLookedFor: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const { code } = useCountry();
  const step = useAppSelector(({ car }) => car.step);
  const companyPage = code === 'ID' ? WEB_LINKS.HostSignUpID : WEB_LINKS.HostSignUp;
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Metrics.section }]}>
      <View style={styles.titles}>
        <AppText tKey="share_car_title" accessibilityRole="header" bold title primaryColor />
        <AppText tKey="share_car_subtitle" />
      </View>
      <StepIndicator
        steps={STEPS}
        position={step ?? -1}
        onPress={(index) => !isLookedFor && openRoute(STEPS[index]?.screen ?? 'LocationScreen')}
      />
      <View style={styles.end}>
        <LiveChatButton tKey="need_helps" onPress={() => initSupportChat()} containerStyle={styles.chat} />
        <SendingPlace isSending={isLookedFor}>
          <FormButton
            title={step === 2 ? 'preview_btn' : 'next_btn'}
            onPress={() => openRoute(step === null ? 'LocationScreen' : NEXT_SCREEN[step])}
          />
        </SendingPlace>
        <Tappable reach={12} onPress={() => void openAddress(companyPage).catch(console.warn)}>
          <AppText tKey="share_car_company_commercial_listing" caption underline primaryColor centered />
        </Tappable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1, paddingHorizontal: Metrics.doubleSection },
  titles: { gap: Metrics.halfSection, marginBottom: Metrics.section },
  end: { flex: 1, justifyContent: 'flex-end', gap: Metrics.section, marginTop: Metrics.section },
  chat: { alignSelf: 'flex-end' },
});
