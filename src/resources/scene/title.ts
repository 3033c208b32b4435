/** The name of the game. The web page shows it in the same place while the game is loading. */
export const TITLE = {
  at: [0, 532],
  scale: 0.5,
  letters: 148,
  lines: [
    { words: '智慧', y: 76, ink: '#e76f51' },
    { words: '擂台', y: -76, ink: '#2a9d8f' },
  ],
} as const;
