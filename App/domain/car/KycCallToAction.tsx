/*
 * Picks a button by the member's verification status and renders nothing if there is none for it.
 */
import type { TextKey } from 'App/base/translations/en';
import type { KycStatus } from 'App/services/records';
import type { UserSliceState } from 'App/state/user';
import { FormButton } from 'App/ui/forms/FormButton';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/**
 * A status without an entry here shows no button. Both properties are spread onto FormButton, so
 * their names must match its props.
 */
const BUTTONS: Partial<Record<KycStatus, { title: TextKey; isValid: boolean }>> = {
  incomplete: { title: 'COMPLETE MY PROFILE', isValid: true },
  rejected: { title: 'COMPLETE MY PROFILE', isValid: true },
  pending: { title: 'PENDING APPROVAL', isValid: false },
};

interface KycCallToActionProps {
  user: Pick<UserSliceState, 'info'>;
  btnStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** The button that leads to the verification. Verified members see none. */
export function KycCallToAction({ user, btnStyle, textStyle, onPress }: KycCallToActionProps) {
  const status = user.info?.kycStatus;
  // Without user info the status is undefined, and no button appears.
  const button = status && BUTTONS[status];
  return button ? <FormButton {...button} onPress={onPress} style={btnStyle} textStyle={textStyle} /> : null;
}
