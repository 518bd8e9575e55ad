/*
 * Draws a black square with a white logo as the sign-in button where platformKind is 'ios', and
 * nothing elsewhere. The label gives screen readers the words that the picture lacks.
 */
import { platformKind } from 'App/platform/device';
import { Image } from 'App/platform/image';
import { Pressable, StyleSheet } from 'react-native';
import type { AppleButtonPort } from './types';

const logo = require('simple-icons/icons/apple.svg');

const port: AppleButtonPort = {
  AppleButton: ({ size, onPress }) =>
    platformKind === 'ios' ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Sign in with Apple"
        onPress={onPress}
        style={[styles.tile, { width: size, height: size }]}
      >
        <Image source={logo} tint="white" fit="contain" style={styles.logo} />
      </Pressable>
    ) : null,
};

/**
 * Declared after the component, which reads it only when it renders.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: 'black' },
  logo: { width: 24, height: 24 },
});

export const { AppleButton } = port;
