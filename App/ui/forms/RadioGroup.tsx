import { View, type ViewProps } from 'react-native';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

interface KeyPress {
  key: string;
  target: HTMLElement;
  currentTarget: HTMLElement;
  preventDefault: () => void;
}

/** For browsers: an arrow key chooses the next or last radio button, and goes on at the other end. */
const chooseByArrowKeys = {
  onKeyDown: (press: KeyPress) => {
    const step = STEPS[press.key];
    if (!step) return;
    const buttons = [...press.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
    const chosen = buttons.indexOf(press.target);
    if (chosen < 0) return;
    press.preventDefault();
    const next = buttons.at((chosen + step) % buttons.length);
    next?.focus();
    next?.click();
  },
};

/** Holds radio buttons of which one is chosen. */
export const RadioGroup = (props: ViewProps) => <View role="radiogroup" {...props} {...chooseByArrowKeys} />;
