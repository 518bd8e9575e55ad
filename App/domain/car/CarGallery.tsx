/*
 * Lists the photos of a car under the titles of their sections and opens the pressed one in a
 * viewer. The page keeps a single state, which holds the list the viewer shows and the position to
 * start from. A press on a photo sets both, and closing the viewer takes away only the position. A
 * section brings its own `viewerPhotos`, which may be a longer list than the `photos` drawn under
 * its title.
 */
import { useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PhotoViewer } from 'App/ui/photos/PhotoViewer';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PhotoSection } from './photoSections';

/**
 * Titles serve as keys of the sections and photos as keys within one, so neither may repeat there.
 */
interface CarGalleryProps {
  sections: readonly PhotoSection[];
  /** Shows on each opened photo which it is, such as "2 / 5". */
  counted?: boolean;
}

/** All photos of a car on one page. Each opens in a viewer, where one can swipe to the next. */
export function CarGallery({ sections, counted }: CarGalleryProps) {
  const t = useT();
  // The page draws its own header, so it has to keep clear of the status bar or notch itself.
  const { top } = useSafeAreaInsets();
  // `start` is missing until a photo is pressed and again after closing. Since 0 is the first
  // photo, test it for undefined, not for truth. A press adds the place within the section to
  // `viewerStart`: the second photo of a section that starts at 3 opens at 3 + 1 = 4. Closing
  // keeps `photos`, so the viewer's list doesn't turn empty at that moment.
  const [opened, setOpened] = useState<{ photos: readonly string[]; start?: number }>({ photos: [] });
  return (
    <View style={[CarImagesStyles.container, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <ScrollView contentContainerStyle={CarImagesStyles.content}>
        {sections.map(({ title, photos, viewerPhotos, viewerStart }) => (
          <View key={title}>
            <AppText tKey={title} accessibilityRole="header" style={CarImagesStyles.title} />
            {photos.map((photo, position) => (
              <Tappable
                key={photo}
                accessibilityLabel={`${t(title)} ${position + 1}`}
                onPress={() => setOpened({ photos: viewerPhotos, start: viewerStart + position })}
                style={CarImagesStyles.imageContainer}
              >
                <PictureView picture={photo} fit="cover" style={CarImagesStyles.imageStyle} />
              </Tappable>
            ))}
          </View>
        ))}
      </ScrollView>
      <PhotoViewer
        photos={opened.photos}
        start={opened.start}
        counted={counted}
        onClose={() => setOpened({ photos: opened.photos })}
      />
    </View>
  );
}

/**
 * The photos' height goes through `scale`, while their width follows the page; `cover` crops what
 * doesn't fit.
 */
const CarImagesStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.snow },
  content: { paddingHorizontal: Metrics.section, paddingBottom: 32 },
  title: {
    marginVertical: Metrics.section,
    fontFamily: Fonts.type.bold,
    fontSize: 18,
    color: Colors.text,
    backgroundColor: Colors.snow,
  },
  imageContainer: { marginVertical: 4 },
  imageStyle: {
    width: '100%',
    height: scale(200),
    borderRadius: 12,
    backgroundColor: Colors.lightGreyLight,
  },
});
