import type { ComponentType } from 'react';

interface AppleButtonProps {
  /** The side of the square. */
  size: number;
  onPress: () => void;
}

export interface AppleButtonPort {
  /** Apple's own button for signing in; draws nothing where the system does not offer it. */
  AppleButton: ComponentType<AppleButtonProps>;
}
