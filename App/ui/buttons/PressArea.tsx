import { unlessQuick } from 'App/platform/taps';
import { Pressable, type ViewProps } from 'react-native';
import { useFormScope } from '../forms/FormScope';

interface PressAreaProps extends Pick<ViewProps, 'aria-hidden' | 'style' | 'children'> {
  onPress: () => void;
}

/**
 * Lets a finger press more than a control: the words beside a check box, or the photo behind a button. Keyboards and
 * screen readers pass this area by, as they have the control.
 */
export function PressArea({ onPress, ...view }: PressAreaProps) {
  const { isSending } = useFormScope();
  return (
    <Pressable
      {...view}
      accessible={false}
      tabIndex={-1}
      disabled={isSending}
      onPress={unlessQuick(() => onPress())}
    />
  );
}
