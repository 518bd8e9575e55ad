import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { AppText, type AppTextProps } from './AppText';

type Look = Omit<AppTextProps, 'tKey' | 'value' | 'children'>;

interface MarkedTextProps extends Look {
  tKey: TextKey;
  value?: AppTextProps['value'];
  /** How the marked parts look; by default bold. A list says so for each of them. */
  mark?: Look | readonly Look[];
}

const BOLD: Look = { bold: true };

/** For translated texts that mark some of their words by stars, as in "Pay *today*". */
export function MarkedText({ tKey, value, mark = BOLD, style, ...look }: MarkedTextProps) {
  const parts = useT()(tKey, value).split('*');
  return (
    <AppText {...look} style={style}>
      {parts.map((part, index) =>
        index % 2 ? (
          <AppText key={part} {...look} {...(Array.isArray(mark) ? mark[(index - 1) / 2] : mark)}>
            {part}
          </AppText>
        ) : (
          part
        ),
      )}
    </AppText>
  );
}
