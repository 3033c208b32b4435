/** Words and phrases of the game's texts, and how each is split: a word isn't split, a phrase is split into words. */
export type Words = Map<string, string[]>;

/** Reads a list such as "手机 先|看看". */
export const readWords = (list: string): Words =>
  new Map(list.split(' ').map((entry) => [entry.replace(/\|/g, ''), entry.split('|')]));

/** Splits a Chinese text into words: from the end of the text, takes the longest known word or phrase each time. */
export function splitIntoWords(text: string, known: Words): string[] {
  const characters = [...text];
  const found: string[] = [];
  while (characters.length) {
    let start = 0;
    while (start < characters.length - 1 && !known.has(characters.slice(start).join(''))) start++;
    const part = characters.splice(start).join('');
    found.unshift(...(known.get(part) ?? [part]));
  }
  return found;
}
