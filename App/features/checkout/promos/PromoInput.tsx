/*
 * Draws a box for typing a promo code, with a coloured border while it has the focus and room for
 * an element beside the text. It holds neither the text nor the focus: it reports both, and the
 * caller passes them back in.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PromoStyles } from './PromoStyles';

interface PromoInputProps {
  /** Translation key. */
  placeholder: TextKey;
  value: string;
  onChange: (code: string) => void;
  /**
   * Only draws the border. Setting it to true doesn't move the keyboard to the field.
   */
  isFocused: boolean;
  onFocusChange: (isFocused: boolean) => void;
  /**
   * Locks the text but not the children, so a button among them needs its own `disabled`.
   */
  isReadOnly?: boolean;
  /** Shown beside the text. */
  children?: ReactNode;
}

export function PromoInput(props: PromoInputProps) {
  const { value, onChange, isFocused, onFocusChange, isReadOnly = false, children } = props;
  const label = useT()(props.placeholder);
  return (
    <View
      style={[
        InputBoxStyles.wrapper,
        PromoStyles.addPromoButtonWrapper,
        styles.box,
        isFocused && PromoStyles.active,
      ]}
    >
      <BoxInput
        value={value}
        onChangeText={onChange}
        placeholder={label}
        accessibilityLabel={label}
        autoCapitalize="characters"
        editable={!isReadOnly}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center' } });
