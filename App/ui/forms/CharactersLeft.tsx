import { AppText } from '../text/AppText';

interface CharactersLeftProps {
  text: string;
  maxLength: number;
}

/** Shows near the limit how much can still be written. Beyond it, text boxes take nothing, and don't say why. */
export function CharactersLeft({ text, maxLength }: CharactersLeftProps) {
  const left = maxLength - text.length;
  if (left > maxLength / 10) return null;
  const isFull = left <= 0;
  return (
    <AppText
      caption
      error={isFull}
      tKey={isFull ? 'no_characters_left' : 'characters_left'}
      value={{ value: isFull ? maxLength : left }}
      accessibilityLiveRegion={isFull ? 'polite' : 'none'}
    />
  );
}
