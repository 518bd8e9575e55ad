import { createContext, type ReactNode, useContext } from 'react';

/** What sends a form: formik's own form, or anything like it. */
export interface SentForm {
  isSubmitting: boolean;
  handleSubmit: () => void;
  errors?: object;
  touched?: object;
}

interface Scope {
  /** The form is on its way: what it holds must not change. */
  isHeld: boolean;
  /** For the Enter key, and "Go" on a phone's keyboard. */
  send?: () => void;
}

const FREE: Scope = { isHeld: false };

const ScopeContext = createContext(FREE);

export const useFormScope = () => useContext(ScopeContext);

/** In a form that is hardly begun the key only leaves its field: nobody wants to read what all the others lack. */
const isHardlyBegun = ({ errors = {}, touched = {} }: SentForm) =>
  Object.keys(errors).some((field) => !(field in touched));

/** Fields and buttons in it rest while the form is being sent. Without a form nothing ever does. */
export function FormScope({ form, children }: { form?: SentForm; children: ReactNode }) {
  const scope = form
    ? { isHeld: form.isSubmitting, send: isHardlyBegun(form) ? undefined : () => form.handleSubmit() }
    : FREE;
  return <ScopeContext.Provider value={scope}>{children}</ScopeContext.Provider>;
}
