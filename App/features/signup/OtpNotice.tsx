import { AppText } from 'App/ui/text/AppText';

export interface Notice {
  /** The service's own words, if it gave any. */
  text?: string;
  /** Translation key of ours. */
  tKey: string;
  value?: string;
  isError?: boolean;
}

export function OtpNotice({ text, tKey, value, isError }: Notice) {
  return (
    <AppText
      tKey={text ? undefined : tKey}
      value={{ value }}
      error={isError}
      accessibilityLiveRegion={isError ? 'assertive' : 'polite'}
    >
      {text}
    </AppText>
  );
}
