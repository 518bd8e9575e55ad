import type { ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { lookup, type Values } from './catalogue';
import type { KnownKey } from './en';
import { useTransModule } from './TransModule';

export interface TransTextProps<Key extends string = string> extends TextProps {
  tKey?: KnownKey<Key>;
  value?: Values;
}

const asText = (children: ReactNode): string =>
  (Array.isArray(children) ? children : [children])
    .filter((child) => typeof child === 'string' || typeof child === 'number')
    .join('');

/** Draws the text with this key in the present language or, where no table has the key, `children`. */
export function TransText<Key extends string>({ tKey, value, children, ...text }: TransTextProps<Key>) {
  const { locale } = useTransModule().localeState;
  if (!tKey && !children && children !== 0) return null;
  return (
    <Text {...text}>{tKey ? lookup(tKey, locale, value, asText(children) || undefined) : children}</Text>
  );
}
