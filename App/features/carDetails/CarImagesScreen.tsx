import { useT } from 'App/base/translations/Translator';
import type { ListingMedia } from 'App/services/records';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { HeaderBar } from 'App/ui/HeaderBar';
import { PhotoViewer } from 'App/ui/PhotoViewer';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarImagesStyles } from './CarImagesStyles';
import { photoSections } from './photoSections';

export type CarImagesParams = { images?: ListingMedia[] } | undefined;

export default function CarImagesScreen({ route: { params } }: ScreenProps<CarImagesParams>) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const [opened, setOpened] = useState<number>();
  const sections = photoSections(params?.images);
  return (
    <View style={[CarImagesStyles.container, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {sections.map(({ title, photos, first }) => (
          <View key={title}>
            <AppText tKey={title} accessibilityRole="header" style={CarImagesStyles.title} />
            {photos.map((photo, position) => (
              <Tappable
                key={photo}
                accessibilityLabel={`${t(title)} ${position + 1}`}
                onPress={() => setOpened(first + position)}
                style={CarImagesStyles.imageContainer}
              >
                <PictureView picture={photo} fit="cover" style={CarImagesStyles.imageStyle} />
              </Tappable>
            ))}
          </View>
        ))}
      </ScrollView>
      <PhotoViewer
        photos={sections.flatMap(({ photos }) => photos)}
        start={opened}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Metrics.section, paddingBottom: 32 } });
