import { AppText } from 'App/ui/AppText';

/** A text of the app, or the service's own words. */
export interface Notice {
  tKey?: string;
  value?: string;
  text?: string;
  isError?: boolean;
}

export function OtpNotice({ tKey, value, text, isError }: Notice) {
  return (
    <AppText
      tKey={tKey}
      value={{ value }}
      error={isError}
      accessibilityLiveRegion={isError ? 'assertive' : 'polite'}
    >
      {text}
    </AppText>
  );
}
