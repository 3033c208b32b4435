import { FULL, widths } from './widths.ts';

const FONT = '"ZCOOL KuaiLe"';

export const font = (size: number): string => `${size}px ${FONT}, sans-serif`;

const advance = new Map<string, number>();
for (const [width, chars] of Object.entries(widths)) for (const char of chars) advance.set(char, Number(width));

export function textWidth(text: string, size: number): number {
  let sum = 0;
  for (const char of text) sum += advance.get(char) ?? FULL;
  return (sum * size) / 1000;
}

const NEVER_FIRST = /^[,.:;!?%)\]}'"，。、：；！？）】》」』”’…—·℃]/;
const NEVER_LAST = /[([{（【《「『“‘]$/;

// Some hosts don't know words: there a line ends after any character.
const chinese = Intl.Segmenter && new Intl.Segmenter('zh', { granularity: 'word' });
const wordsIn = (text: string): string[] =>
  /\p{Script=Han}{2}/u.test(text) && chinese ? Array.from(chinese.segment(text), ({ segment }) => segment) : [...text];

/** Pieces that stay together: a word or number with the marks that cling to it. */
export function pieces(text: string): string[] {
  const found: string[] = [];
  const runs = text.match(/[A-Za-z0-9]+(?:[.,:'-][A-Za-z0-9]+)*| +|\p{Script=Han}+|./gu) ?? [];
  for (const piece of runs.flatMap((run) => (/^[A-Za-z0-9 ]/.test(run) ? [run] : wordsIn(run)))) {
    const last = found.length - 1;
    if (last >= 0 && (NEVER_FIRST.test(piece) || NEVER_LAST.test(found[last]))) found[last] += piece;
    else found.push(piece);
  }
  return found;
}

export function wrap(text: string, size: number, maxWidth: number): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines = [''];
    const add = (piece: string): void => {
      const line = lines[lines.length - 1] + piece;
      if (textWidth(line.trimEnd(), size) <= maxWidth) lines[lines.length - 1] = line;
      else if (textWidth(piece, size) > maxWidth && piece.length > 1) for (const char of piece) add(char);
      else lines.push(piece.trimStart());
    };
    for (const piece of pieces(paragraph)) add(piece);
    return lines.map((line) => line.trimEnd()).filter((line, i) => line || i === 0);
  });
}

export const fontLoaded = (text: string): boolean => document.fonts.check(font(44), text);

/** Fetches the slices of the lettering font that hold these characters. */
export async function fontReady(text: string): Promise<void> {
  if (!fontLoaded(text)) await document.fonts.load(font(44), text);
}
