/*
 * Frames the mileage text given as children and puts a hint icon at the title's end that opens
 * `link`.
 */
import { useT } from 'App/base/translations/Translator';
import { openAddress } from 'App/platform/address';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import type { ReactNode } from 'react';
import { Section } from './Section';

interface MileageSectionProps {
  /** The page that says more. */
  link: string;
  children: ReactNode;
}

export function MileageSection({ link, children }: MileageSectionProps) {
  // The icon has no text of its own, so screen readers need a label. It is translated here, while
  // the title is passed on as a key.
  const t = useT();
  return (
    <Section
      title="car_detail_mileage_title"
      aside={
        <Tappable
          reach={12}
          accessibilityRole="link"
          accessibilityLabel={t('more_information_label')}
          onPress={() => openAddress(link)}
        >
          <PictureView picture={Images.hint} size={20} />
        </Tappable>
      }
    >
      {children}
    </Section>
  );
}
