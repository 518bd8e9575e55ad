/*
 * Splits a text at its web addresses and makes each a link that opens when pressed, while the rest
 * stays plain text.
 */
import { openAddress } from 'App/platform/address';
import { AppText } from 'App/ui/text/AppText';

/**
 * The brackets matter: `split` keeps what a group has caught, so the addresses stay among the
 * parts.
 */
const ADDRESS = /(https?:\/\/[^\s,]+)/;

/** A text whose web addresses can be pressed. */
export function LinkedText({ text }: { text: string }) {
  return (
    <AppText dark lh={21}>
      {text.split(ADDRESS).map((part) =>
        ADDRESS.test(part) ? (
          <AppText
            key={part}
            accessibilityRole="link"
            primaryColor
            underline
            onPress={() => void openAddress(part).catch(() => undefined)}
          >
            {part}
          </AppText>
        ) : (
          part
        ),
      )}
    </AppText>
  );
}
