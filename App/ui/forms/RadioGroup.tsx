import { View, type ViewProps } from 'react-native';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

interface KeyPress {
  key: string;
  target: HTMLElement;
  currentTarget: HTMLElement;
  preventDefault: () => void;
}

/** For browsers: an arrow key goes to the next or last radio button, and from the end to the start. */
const moveByArrowKeys = (chooses: boolean) => ({
  onKeyDown: (press: KeyPress) => {
    const step = STEPS[press.key];
    if (!step) return;
    const buttons = [...press.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
    const chosen = buttons.indexOf(press.target);
    if (chosen < 0) return;
    press.preventDefault();
    const next = buttons.at((chosen + step) % buttons.length);
    next?.focus();
    if (chooses) next?.click();
  },
});

interface RadioGroupProps extends ViewProps {
  /** False where a choice may open another page: then the arrow keys choose nothing, and the space bar does. */
  choosesByArrowKeys?: boolean;
}

/** Holds radio buttons of which one is chosen. */
export const RadioGroup = ({ choosesByArrowKeys = true, ...props }: RadioGroupProps) => (
  <View role="radiogroup" {...props} {...moveByArrowKeys(choosesByArrowKeys)} />
);
