/*
 * Handles a sign-in link from a partner, with one screen for several partners. The route's name
 * picks the texts, pictures and colours, and the link's data goes to `usePartnerLink` to be
 * checked. A good answer leads to a welcome page whose button signs the person in, and a refusal
 * to a page about the expired link. A link without a token and a request without an answer have
 * pages of their own.
 */
import { useAuthContext } from 'App/context/auth';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PartnerPage, partnerPages } from './partnerPages';
import { type PartnerLink, usePartnerLink } from './usePartnerLink';

/**
 * Each level is optional, because the parameters come from a link that may be cut short.
 */
export type PartnerParams = { data?: PartnerLink } | undefined;

/** Opened by a partner's one-time sign-in link. Says what comes next, or what to do when the link has expired. */
export default function PartnerLinkScreen({ route: { params } }: ScreenProps<PartnerParams>) {
  // This screen must be registered only under names that are keys of `partnerPages`; under another
  // name, `page` would be undefined.
  const { name } = useRoute<RouteProp<Record<keyof typeof partnerPages, PartnerParams>>>();
  const auth = useAuthContext();
  // Runs before the token is looked at, as hooks can't be skipped, so it is also called with
  // undefined data.
  const { data: result, refusal, isLoading, load } = usePartnerLink(params?.data);
  const page = partnerPages[name];
  /** Closes this page: "Back" on the next one would lead here again, and never to the log-in. */
  const leave = () => {
    openRoute('GuestTab');
    // The expired page's route serves all three ways out: the refused link, the link without a
    // token and the request without an answer.
    openRoute(page.expired.route);
  };

  // The order of these cases matters. A missing token comes first, as there is nothing to wait
  // for. What is left at the end has neither a result nor a refusal, which means that no usable
  // answer came.
  if (!params?.data?.token) return <BadLink onLeave={leave} />;
  if (isLoading) return <LoadingIndicator />;
  // `page.signIn` is the name of a method of the auth context, so each partner can have its own.
  // It is called on the tap, not when the answer arrives: until then the person is not signed in.
  if (result) return <Page page={page} view={page.welcome} onPress={() => auth[page.signIn](result)} />;
  if (refusal) return <Page page={page} view={page.expired} onPress={leave} />;
  return <Unanswered onRetry={load} onLeave={leave} />;
}

/** For a link that lacks its token, such as one that was not copied whole. */
function BadLink({ onLeave }: { onLeave: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <View style={styles.content}>
        <PictureView picture={Images.fbError} width={240} height={200} style={styles.picture} />
        <AppText tKey="reset_password_bad_link" accessibilityRole="header" title bold dark centered />
        <AppText tKey="partner_bad_link_hint" centered lh={20} />
      </View>
      <FormButton title="partner_insurance_btn" onPress={onLeave} style={styles.button} />
    </View>
  );
}

/** The link may still work: the person can try again, or go on without it. */
function Unanswered({ onRetry, onLeave }: { onRetry: () => void; onLeave: () => void }) {
  // The inset keeps the button clear of the system's bar at the bottom of the screen.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <LoadFailure onRetry={onRetry} />
      <Button primaryReversed title="partner_insurance_btn" onPress={onLeave} buttonStyles={styles.button} />
    </View>
  );
}

interface PageProps {
  page: PartnerPage;
  /**
   * The welcome and the expired page have the same shape, so one component draws both. The tap's
   * action is passed in separately, as it is the only part that isn't data.
   */
  view: PartnerPage['welcome'];
  onPress: () => void;
}

/**
 * Each point's translation key is also its React key, so a view must not list the same point
 * twice. Points and note are optional and leave no gap when absent.
 */
function Page({ page: { colors, textColor }, view, onPress }: PageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <GradientView colors={colors} style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <PictureView picture={view.picture} width={scale(216)} height={scale(180)} style={styles.picture} />
        <AppText
          tKey={view.title}
          accessibilityRole="header"
          bold
          headline
          centered
          color={textColor}
          style={styles.title}
        />
        <AppText tKey={view.text} subheader lh={22} color={textColor} />
        {view.points?.map((point) => (
          <View key={point} style={styles.point}>
            <AppText subheader lh={22} color={textColor}>
              {'•'}
            </AppText>
            <AppText tKey={point} subheader shrink lh={22} color={textColor} />
          </View>
        ))}
        {view.note && (
          <AppText tKey={view.note} subheader semiBold lh={22} color={textColor} style={styles.note} />
        )}
      </ScrollView>
      <FormButton title={view.button} onPress={onPress} style={styles.button} />
    </GradientView>
  );
}

/**
 * `flexGrow` with `justifyContent` centres a short text and lets a long one scroll. The button
 * stands outside the scrolling part and stays in view.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: Metrics.halfSection,
    padding: Metrics.doubleSection,
  },
  picture: { alignSelf: 'center' },
  title: { marginVertical: Metrics.section },
  point: { flexDirection: 'row', gap: Metrics.halfSection },
  note: { marginTop: Metrics.halfSection },
  button: { marginHorizontal: Metrics.doubleSection, marginVertical: Metrics.section },
});
