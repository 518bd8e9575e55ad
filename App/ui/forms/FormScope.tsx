import { createContext, type ReactNode, useContext, useState } from 'react';

/** What is needed of a form; formik's forms have it all. */
export interface SentForm {
  isSubmitting: boolean;
  handleSubmit: () => void;
  errors?: object;
  touched?: object;
}

interface Scope {
  /** Fields and buttons can't be used meanwhile. */
  isSending: boolean;
  /** Called by the Enter key, and by "Go" on a phone's keyboard. Missing as long as the form can't be sent. */
  send?: () => void;
  /** The form's button says whether it can be pressed: as long as it can't, the Enter key sends nothing either. */
  setReady: (isReady: boolean) => void;
}

const NO_FORM: Scope = { isSending: false, setReady: () => undefined };

const ScopeContext = createContext(NO_FORM);

export const useFormScope = () => useContext(ScopeContext);

/** The Enter key must not send a form then: errors would appear on fields that the person has not come to yet. */
const hasUntouchedErrors = ({ errors = {}, touched = {} }: SentForm) =>
  Object.keys(errors).some((field) => !(field in touched));

/** Fields and buttons inside can't be used while the form is being sent. Without a form, they always can be. */
export function FormScope({ form, children }: { form?: SentForm; children: ReactNode }) {
  const [isReady, setReady] = useState(true);
  const canSend = form && isReady && !hasUntouchedErrors(form);
  const scope = form
    ? { isSending: form.isSubmitting, send: canSend ? () => form.handleSubmit() : undefined, setReady }
    : NO_FORM;
  return <ScopeContext.Provider value={scope}>{children}</ScopeContext.Provider>;
}

/** For a window that opens over a form: the Enter key in a search there must not send the form below. */
export function WindowScope({ children }: { children: ReactNode }) {
  const { isSending } = useFormScope();
  return <ScopeContext.Provider value={{ ...NO_FORM, isSending }}>{children}</ScopeContext.Provider>;
}
