import { setPageLanguage } from 'App/platform/locale';
import { type Ref, useCallback, useEffect, useImperativeHandle } from 'react';
import { lookup, type Values } from './catalogue';
import { useTransModule } from './TransModule';

export type Translate = (key: string, values?: Values, fallback?: string) => string;

export interface TranslatorInstance {
  locale: string;
  t: Translate;
}

let instance: TranslatorInstance | null = null;

/** For texts that are put together outside the view tree. */
export const TranslatorHandle = {
  setInstance: (next: TranslatorInstance | null) => {
    instance = next;
    return next;
  },
  getInstance: () => instance,
};

/** Translates from any code; before the first screen it answers in English. */
export const t: Translate = (key, values, fallback) =>
  lookup(key, instance?.locale ?? 'en', values, fallback);

/** The same, for views that must redraw when the language changes. */
export function useT(): Translate {
  const { locale } = useTransModule().localeState;
  return useCallback((key, values, fallback) => lookup(key, locale, values, fallback), [locale]);
}

/** Draws nothing: keeps the handle and the page's language in step with the locale. */
export function Translator({ ref }: { ref?: Ref<TranslatorInstance> }) {
  const { locale } = useTransModule().localeState;
  const translate = useT();
  useEffect(() => setPageLanguage(locale), [locale]);
  useImperativeHandle(ref, () => ({ locale, t: translate }), [locale, translate]);
  return null;
}
