import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { HttpResponse } from 'App/platform/http/types';
import { networkState } from 'App/platform/network';
import { ignoreQuickTap } from 'App/platform/taps';
import type { ErrorBody } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { useIsHere } from './useIsHere';

/** Shows a red message. It goes with the next attempt, or when the person leaves the screen. */
type Say = (text: string, description?: string) => void;

/** Translation keys of the messages for whoever has left the screen. */
interface Elsewhere {
  done?: TextKey;
  failed: TextKey;
  /**
   * In place of `failed`, where the request may have been carried out all the same: the service gave no answer, or no reason
   * why it failed.
   */
  unknown?: TextKey;
}

export interface Submission<Given extends unknown[], T> {
  /** Runs to its end even if the person leaves the screen. What must happen in any case belongs in here. */
  send: (...given: Given) => Promise<HttpResponse<T, ErrorBody> | Outcome<T>>;
  /**
   * Ends the form. Called at once or, if another screen covers this one when the answer comes, as soon as the person is back.
   * `isTold`: they have read `elsewhere.done` meanwhile, and need no second message.
   */
  onDone?: (data: T, isTold: boolean) => void;
  /**
   * Called when the back end refuses. By default its own message is shown. This and `onFailed` are never called late: whoever
   * comes back finds the form as they left it, and can send it again.
   */
  onRefused?: (refusal: ErrorBody, say: Say) => void;
  /** Called when there was no answer, or none that can be understood. By default the person hears which of the two it was. */
  onFailed?: (message: string | undefined, say: Say, isLost?: boolean) => void;
  /** Without it, whoever has left the screen hears nothing of the outcome. */
  elsewhere?: Elsewhere;
}

/**
 * Sends what somebody has asked for, once: further presses are ignored until the answer is there, and so is a tap that
 * comes right after it, and was not meant for what the answer has changed. With `useFormik`, `submit` is the form's
 * `onSubmit`, and the form's `isSubmitting` says the same as `isSending`.
 */
export function useSubmit<Given extends unknown[], T>(submission: Submission<Given, T>) {
  const t = useT();
  const navigation = useContext(NavigationContext);
  const endMessage = useRef(() => {});
  const isHere = useIsHere(() => endMessage.current());
  const [isSending, setSending] = useState(false);
  const running = useRef<Promise<void>>(undefined);
  const latest = useRef(submission);
  latest.current = submission;

  const say: Say = (message, description) => {
    endMessage.current = showMessage({ message, description, type: 'danger' });
  };

  const failed = async (message?: string, _?: Say, isLost?: boolean) => {
    if (message) return say(message);
    const { connected } = await networkState();
    if (!connected) return say(t('no_connection'));
    // After a fault of the service, "Network error" would make people look for reception that they have.
    say(t(isLost ? 'network_error' : 'something_went_wrong'));
  };
  const refused = (refusal: ErrorBody) => say(refusal.message || t('something_went_wrong'));

  const tellElsewhere = (outcome: Outcome<T>, { done, failed: failure, unknown }: Elsewhere) => {
    if (outcome.kind === 'done' && done) showMessage({ message: t(done) });
    if (outcome.kind === 'refused') say(t(failure), outcome.refusal.message);
    if (outcome.kind !== 'failed') return;
    if (unknown && (outcome.isLost || !outcome.message)) say(t(unknown));
    else say(t(failure), outcome.message);
  };

  /** Without this, a form whose answer came while another screen covered it would look unsent, and be sent twice. */
  const endWhenBack = async (data: T, isPresent: () => boolean) => {
    // `onDone` runs after the promise, not in the listener: the app hides all messages while the screen comes into view.
    await new Promise<void>((resolve) => {
      const stopListening = navigation?.addListener('focus', () => {
        stopListening?.();
        resolve();
      });
    });
    const { onDone, elsewhere } = latest.current;
    if (isHere() && isPresent()) onDone?.(data, elsewhere?.done !== undefined);
  };

  const attempt = async (...given: Given) => {
    const isPresent = presentPerson();
    endMessage.current();
    ignoreQuickTap();
    setSending(true);
    const outcome = await outcomeOfSending(() => latest.current.send(...given));
    setSending(false);
    const { elsewhere, onDone, onRefused = refused, onFailed = failed } = latest.current;
    if (!isHere()) {
      if (elsewhere && isPresent()) tellElsewhere(outcome, elsewhere);
      if (outcome.kind === 'done') void endWhenBack(outcome.data, isPresent);
      return;
    }
    // The answer may remove a row or open a message: a tap that was on its way must not press what comes into its place.
    ignoreQuickTap();
    if (outcome.kind === 'done') onDone?.(outcome.data, false);
    if (outcome.kind === 'refused') onRefused(outcome.refusal, say);
    if (outcome.kind === 'failed') onFailed(outcome.message, say, outcome.isLost);
  };

  const submit = (...given: Given): Promise<void> => {
    running.current ??= attempt(...given).finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
  return { isSending, submit, say };
}

export async function outcomeOfSending<T>(
  send: () => Promise<HttpResponse<T, ErrorBody> | Outcome<T>>,
): Promise<Outcome<T>> {
  try {
    const answer = await send();
    return 'kind' in answer ? answer : outcomeOf(answer);
  } catch (error) {
    // Such as code that could not be loaded, or a camera that failed.
    console.error('Could not be sent:', error);
    return { kind: 'failed' };
  }
}
