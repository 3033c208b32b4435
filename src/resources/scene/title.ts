/** The game's name, also shown by the web page while the game loads. */
export const TITLE = {
  at: [0, 532],
  scale: 0.5,
  letters: 148,
  lines: [
    { words: '智慧', y: 76, ink: '#e76f51' },
    { words: '擂台', y: -76, ink: '#2a9d8f' },
  ],
} as const;
