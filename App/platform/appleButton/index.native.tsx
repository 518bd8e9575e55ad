/*
 * Draws Apple's sign-in button from expo-apple-authentication on iOS, and nothing on other
 * platforms. The one size sets both width and height, which keeps it square.
 */
import { platformKind } from 'App/platform/device';
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';
import type { AppleButtonPort } from './types';

const port: AppleButtonPort = {
  AppleButton: ({ size, onPress }) =>
    platformKind === 'ios' ? (
      <AppleAuthenticationButton
        buttonType={AppleAuthenticationButtonType.SIGN_IN}
        buttonStyle={AppleAuthenticationButtonStyle.BLACK}
        cornerRadius={5}
        onPress={onPress}
        style={{ width: size, height: size }}
      />
    ) : null,
};

export const { AppleButton } = port;
