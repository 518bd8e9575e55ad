import { useCountry } from 'App/context/country';
import { HostRow } from 'App/domain/person/HostRow';
import { fullName } from 'App/domain/person/profileUser';
import type { ChangedListing } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Divider } from 'App/ui/lists/Divider';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarCardContent } from './CarCardContent';
import { CarDetailsStyles } from './CarDetailsStyles';
import { AllFeatures } from './CarFeatures';
import { CarBar, CarCaption } from './CarHeader';
import { CarMap } from './CarMap';

interface OwnCarPreviewProps {
  car: ChangedListing;
  /** Guests can find the car, so its host can share it. */
  isListed?: boolean;
  openPhotos: () => void;
  /** Stands below everything else. */
  children?: ReactNode;
}

/** Shows hosts their own car much as guests see it. */
export function OwnCarPreview({ car, isListed, openPhotos, children }: OwnCarPreviewProps) {
  const { listingMedia = [], location, pricing, description, featuresList = [], model } = car;
  const { bottom } = useSafeAreaInsets();
  const { code } = useCountry();
  // A host enters the price without a currency, and an unfinished listing may be read out as it was entered.
  const price = pricing && { ...pricing, currency: pricing.currency ?? code, list: [] };
  return (
    <PhotoHeaderPage
      photo={car.featuredMedia}
      bar={<CarBar car={isListed && model ? { ...car, model } : undefined} />}
      caption={<CarCaption car={{ ...car, listingMedia }} openPhotos={openPhotos} />}
      onPhotoPress={openPhotos}
    >
      <CarCardContent
        data={{ ...car, pricing: price }}
        cardContentStyle={CarDetailsStyles.carDetailContent}
      />
      <View style={[styles.sections, { paddingBottom: bottom + Metrics.doubleSection }]}>
        <Owner />
        <Divider />
        <AllFeatures features={featuresList} />
        {location && <CarMap location={location} rent />}
        {description ? (
          <TitledSection title="description_title">
            <AppText lh={21}>{description}</AppText>
          </TitledSection>
        ) : null}
        {children}
      </View>
    </PhotoHeaderPage>
  );
}

/** The host, as the guests of the car will see them. */
function Owner() {
  const user = useAppSelector((state) => state.user.info);
  if (!user) return null;
  return <HostRow fromCarDetails user={user} ownerName={fullName(user)} image={user.picture} />;
}

const styles = StyleSheet.create({
  sections: { gap: Metrics.section, paddingTop: Metrics.halfSection, paddingHorizontal: Metrics.section },
});
