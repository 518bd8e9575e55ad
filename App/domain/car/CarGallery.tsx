import { useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarImagesStyles } from './CarImagesStyles';
import type { PhotoSection } from './photoSections';

interface CarGalleryProps {
  sections: readonly PhotoSection[];
  /** Photos that were opened say which of how many they are. */
  counted?: boolean;
}

/** All photos of a car on one page; each opens large, among others to swipe to. */
export function CarGallery({ sections, counted }: CarGalleryProps) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const [large, setLarge] = useState<{ photos: readonly string[]; start?: number }>({ photos: [] });
  return (
    <View style={[CarImagesStyles.container, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {sections.map(({ title, photos, among, first }) => (
          <View key={title}>
            <AppText tKey={title} accessibilityRole="header" style={CarImagesStyles.title} />
            {photos.map((photo, position) => (
              <Tappable
                key={photo}
                accessibilityLabel={`${t(title)} ${position + 1}`}
                onPress={() => setLarge({ photos: among, start: first + position })}
                style={CarImagesStyles.imageContainer}
              >
                <PictureView picture={photo} fit="cover" style={CarImagesStyles.imageStyle} />
              </Tappable>
            ))}
          </View>
        ))}
      </ScrollView>
      <PhotoViewer
        photos={large.photos}
        start={large.start}
        counted={counted}
        onClose={() => setLarge({ photos: large.photos })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: Metrics.section, paddingBottom: 32 } });
