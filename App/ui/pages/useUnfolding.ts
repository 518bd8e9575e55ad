import { ignoreQuickTap } from 'App/platform/taps';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** Milliseconds. */
export const UNFOLDING = 300;

/** For a text or list that shows only its beginning until a press opens it. */
export function useUnfolding(): [isOpen: boolean, toggle: () => void] {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    ignoreQuickTap();
    LayoutAnimation.configureNext({ duration: UNFOLDING, update: { type: 'easeInEaseOut' } });
    setOpen(!isOpen);
  };
  return [isOpen, toggle];
}
