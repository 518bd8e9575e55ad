import { openAddress } from 'App/platform/address';
import { AppText, type AppTextProps } from 'App/ui/text/AppText';

interface Piece {
  text: string;
  look?: Pick<AppTextProps, 'bold' | 'italic' | 'underline' | 'primaryColor'>;
  link?: string;
}

/** Finds **bold**, *italic* and [links](https://…). */
const MARKS = /\*\*(\S.*?)\*\*|\*(\S[^*]*)\*|\[([^[\]]+)\]\((https:\/\/[^\s)]+)\)/g;

/** Splits one line of Markdown into pieces that look alike. A mark that is not closed stays as it was written. */
export function readMarkdown(line: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const found of line.matchAll(MARKS)) {
    const [whole, bold, italic, label, link] = found;
    if (found.index > end) pieces.push({ text: line.slice(end, found.index) });
    if (bold) pieces.push({ text: bold, look: { bold: true } });
    else if (italic) pieces.push({ text: italic, look: { italic: true } });
    else if (label) pieces.push({ text: label, link, look: { underline: true, primaryColor: true } });
    end = found.index + whole.length;
  }
  if (end < line.length) pieces.push({ text: line.slice(end) });
  return pieces;
}

/** One line of the Markdown in which the insurer describes its products. */
export function Markdown({ children, ...look }: Omit<AppTextProps, 'children'> & { children: string }) {
  return (
    <AppText {...look}>
      {readMarkdown(children).map(({ text, link, look: own }, index) => (
        <AppText
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a line never change places
          key={index}
          {...look}
          {...own}
          onPress={link ? () => void openAddress(link).catch(console.warn) : undefined}
        >
          {text}
        </AppText>
      ))}
    </AppText>
  );
}
