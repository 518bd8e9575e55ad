/*
 * Shows AppText once plain and then once for each flag in SAMPLES, with the flag's name as the
 * text.
 */
import { AppText, type AppTextProps } from 'App/ui/text/AppText';
import { View } from 'react-native';
import { Section } from './Section';

/**
 * The type ties each entry to a prop of AppText, so a flag renamed there is a type error here.
 */
const SAMPLES: readonly (keyof AppTextProps)[] = [
  'small',
  'caption',
  'subheader',
  'title',
  'headline',
  'display',
  'jumbo',
  'mega',
  'error',
  'light',
  'lighter',
  'dark',
  'primaryColor',
  'warning',
  'bold',
  'semiBold',
  'italic',
  'fwBold',
  'underline',
  'uppercase',
];

export function TextGallery() {
  return (
    <Section name="AppText">
      <View>
        <AppText>Without flags</AppText>
        {SAMPLES.map((flag) => (
          <AppText key={flag} {...{ [flag]: true }}>
            {flag}
          </AppText>
        ))}
      </View>
    </Section>
  );
}
