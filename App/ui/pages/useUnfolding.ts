import { endDoubleTap } from 'App/platform/taps';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

export const UNFOLDING = 300;

/** For what a page shows in part at first. */
export function useUnfolding(): [isOpen: boolean, toggle: () => void] {
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    endDoubleTap();
    LayoutAnimation.configureNext({ duration: UNFOLDING, update: { type: 'easeInEaseOut' } });
    setOpen(!isOpen);
  };
  return [isOpen, toggle];
}
