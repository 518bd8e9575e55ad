/*
 * Fills a page that has no promos to list with a picture, a title, an optional hint and whatever
 * the caller adds below. The content grows to the height of the page, so it stays centred while it
 * fits and scrolls once it is taller.
 */
import type { TextKey } from 'App/base/translations/en';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { PromoStyles } from './PromoStyles';

interface NoPromosProps {
  /** Translation keys. */
  title: TextKey;
  hint?: TextKey;
  children?: ReactNode;
}

/** Scrolls, as on small phones the keyboard covers most of it. */
export const NoPromos = ({ title, hint, children }: NoPromosProps) => (
  <ScrollView contentContainerStyle={PromoStyles.emptyPromo}>
    <PictureView picture={Images.notFound} size={160} />
    <AppText tKey={title} bold dark centered />
    {hint ? <AppText tKey={hint} centered /> : null}
    {children}
  </ScrollView>
);
