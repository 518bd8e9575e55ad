import { type Notice, useCode } from 'App/domain/signIn/useCode';
import { openRoute } from 'App/navigation/openRoute';
import { buildForm } from 'App/platform/files';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { outcomeOfSending, useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { useState } from 'react';

export interface PhoneCodeParams {
  /** What the back end gave for the code that it has sent. */
  hash: string;
  /** Without the country code. */
  phoneNumber: number;
  phoneCountryCode: string;
}

/** Stores the number with the member. Where the answer gets lost, their record tells whether it has arrived. */
function useSavePhone({ phoneNumber, phoneCountryCode }: PhoneCodeParams) {
  const dispatch = useAppDispatch();
  return async () => {
    const phone = { phoneNumber: String(phoneNumber), phoneCountryCode };
    const form = await buildForm(Object.entries(phone));
    return sendOrLook(
      () => dispatch(UserActions.userPatchRequest(form)),
      async () => {
        const read = await dispatch(UserActions.userRequest());
        if (read.kind !== 'done') return OUTCOME_UNKNOWN;
        const { data: user } = read;
        const isSaved = user.phoneNumber === phone.phoneNumber && user.phoneCountryCode === phoneCountryCode;
        return isSaved ? read : null;
      },
    );
  };
}

/** Checks the code that went to a member's new phone number, then stores the number. */
export function usePhoneChange(params: PhoneCodeParams) {
  const { hash, phoneNumber: mobileNumber, phoneCountryCode } = params;
  const phoneNumber = `${phoneCountryCode}${mobileNumber}`;
  const [notice, setNotice] = useState<Notice | null>(null);
  const [enteredCode, setEnteredCode] = useState('');
  /** From then on only the number has to be stored: the back end may take a code once only. */
  const [isAccepted, setAccepted] = useState(false);
  const code = useCode({ mobileNumber, phoneNumber, phoneCountryCode }, setNotice, hash);
  const savePhone = useSavePhone(params);

  const check = async (otp: string) => {
    const newestHash = await code.getHash();
    // The notice that no code was sent stays.
    if (!newestHash) return { kind: 'cancelled' } as const;
    setNotice(null);
    return outcomeOfSending(() => api.validateOtp({ hash: newestHash, otp }));
  };

  const { isSending, submit } = useSubmit({
    send: async (otp: string) => {
      if (!isAccepted) {
        const checked = await check(otp);
        if (checked.kind !== 'done') return checked;
        setAccepted(true);
      }
      setNotice(null);
      const saved = await savePhone();
      // A refusal here is about the number, not about the code.
      if (saved.kind === 'refused') return { kind: 'failed', message: saved.refusal.message };
      return saved;
    },
    onDone: () => openRoute('AccountEditScreen'),
    onRefused: ({ message }) => {
      setEnteredCode('');
      setNotice({ text: message, tKey: 'otp_wrong', isError: true });
    },
    onFailed: isAccepted
      ? (message) => setNotice({ text: message, tKey: 'phone_not_saved', isError: true })
      : undefined,
    elsewhere: { done: 'phone_changed', failed: 'phone_not_saved' },
  });

  return {
    phoneNumber,
    notice,
    codeUntil: isAccepted ? null : code.until,
    isChecking: isSending,
    isAccepted,
    isRefused: Boolean(notice?.isError) && !isAccepted,
    enteredCode,
    enterCode: (typed: string) => {
      setEnteredCode(typed);
      if (typed.length === 4) void submit(typed);
    },
    /** Only there when the code is complete and yet nothing came of it, as without a connection. */
    retry: enteredCode.length === 4 && !isSending ? () => submit(enteredCode) : undefined,
    expire: () => setNotice({ tKey: 'otp_expired' }),
    /** Undefined while a code is asked for or checked, and once one was accepted. */
    resend:
      code.isSending || isSending || isAccepted
        ? undefined
        : () => {
            setEnteredCode('');
            code.resend();
          },
  };
}
