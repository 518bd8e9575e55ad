import { setPageLanguage } from 'App/platform/locale';
import { type Ref, useCallback, useEffect, useImperativeHandle } from 'react';
import { lookup, type Values } from './catalogue';
import type { KnownKey } from './en';
import { useTransModule } from './TransModule';

export type Translate = <Key extends string>(
  key: KnownKey<Key>,
  values?: Values,
  fallback?: string,
) => string;

export interface TranslatorInstance {
  locale: string;
  t: Translate;
}

let instance: TranslatorInstance | null = null;

/** Gives code outside the view tree the language that the app is shown in. */
export const TranslatorHandle = {
  setInstance: (next: TranslatorInstance | null) => {
    instance = next;
    return next;
  },
  getInstance: () => instance,
};

/** Translates in any code. A component that stays while the language may change needs `useT`. */
export const t: Translate = (key, values, fallback) =>
  lookup(key, instance?.locale ?? 'en', values, fallback);

/** As `t`, for components: they are drawn again when the language changes. */
export function useT(): Translate {
  const { locale } = useTransModule().localeState;
  return useCallback((key, values, fallback) => lookup(key, locale, values, fallback), [locale]);
}

/** Draws nothing. Tells `TranslatorHandle`, through its `ref`, and the browser's page which language is shown. */
export function Translator({ ref }: { ref?: Ref<TranslatorInstance> }) {
  const { locale } = useTransModule().localeState;
  const translate = useT();
  useEffect(() => setPageLanguage(locale), [locale]);
  useImperativeHandle(ref, () => ({ locale, t: translate }), [locale, translate]);
  return null;
}
