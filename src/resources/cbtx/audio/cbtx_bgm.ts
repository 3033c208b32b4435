import type { Tune } from '../../../engine/sound/tune.ts';

const theme = `
  chords        Am                   | G                    | F                    | E
  celesta mf    A4 - C5 -  E5 - -  - | D5 - B4 -  G4 - -  - | A4 - C5 -  F5 - A4 - | B4 - E5 -   G#4 - -  -
  pizzicato p   E3 - -  A3 -  - C4 - | G3 - -  B3 -  - D4 - | F3 - -  A3 -  - C4 - | E3 - -  G#3 -   - B3 -
  bass mp       A1   -     -    E2   | G2   -     -    D2   | F2   -     -    C2   | E2   -      -     B1
  woodblock pp  -  - -  -  -  - -  - | -  - -  -  -  - x  - | -  - -  -  -  - -  - | -  - -  -   -   - x  -

  chords        Am                   | G                    | F          E          | Am
  celesta mf    A4 - C5 -  E5 - A5 - | G5 - D5 -  B4 - -  - | C5 - A4 -  B4 - G#4 - | A4 - - -  - - -  -
  pizzicato p   E3 - -  A3 -  - C4 - | G3 - -  B3 -  - D4 - | F3 - -  A3 -  - B3  - | E3 - - A3 - - C4 -
  bass mp       A1   -     -    E2   | G2   -     -    D2   | F2         E2         | A1   -    -   E2
  woodblock pp  -  - -  -  -  - -  - | -  - -  -  -  - x  - | -  - -  -  -  - -   - | -  - - -  - - x  -
`;

const answer = `
  chords        Dm                   | Am                  | Dm                   | Am
  marimba mf    F5 - D5 -  A4 - -  - | E5 - C5 -  - - -  - | F5 - A5 -  D5 - -  - | C5 - - -  E5 - -  -
  pizzicato p   F3 - -  A3 -  - D4 - | E3 - -  A3 - - C4 - | F3 - -  A3 -  - D4 - | E3 - - A3 -  - C4 -
  bass mp       D2   -     -    A2   | A1   -     -   E2   | D2   -     -    A2   | A1   -    -    E2
  woodblock pp  -  - -  -  -  - -  - | -  - -  -  - - x  - | -  - -  -  -  - -  - | -  - - -  -  - x  -

  chords        F                    | C                    | Dm                   | E
  marimba mf    C5 - F5 -  A5 - -  - | G5 - E5 -  C5 - -  - | F5 - D5 -  A4 - D5 - | B4 - - -   - - -  -
  pizzicato p   F3 - -  A3 -  - C4 - | E3 - -  G3 -  - C4 - | F3 - -  A3 -  - D4 - | E3 - - G#3 - - B3 -
  bass mp       F2   -     -    C2   | C2   -     -    G2   | D2   -     -    A2   | E2   -     -   B1
  woodblock pp  -  - -  -  -  - -  - | -  - -  -  -  - x  - | -  - -  -  -  - -  - | -  - - -   - - x  -
`;

const middle = `
  chords           C                   | G                   | Am                  | Em
  glockenspiel mf  E6 - -  - G6 - -  - | D6 - -  - -  - -  - | C6 - -  - E6 - -  - | B5 - -  - -  - -  -
  celesta p        E3 - G3 - C4 - G3 - | G3 - B3 - D4 - B3 - | A3 - C4 - E4 - C4 - | G3 - B3 - E4 - B3 -
  bass mp          C2   -    -    -    | G2   -    -    -    | A1   -    -    -    | E2   -    -    -

  chords           F                   | C                   | Dm                  | E
  glockenspiel mf  A5 - -  - C6 - -  - | G5 - -  - E6 - -  - | D6 - -  - F6 - -  - | E6 - -   - -  - -   -
  celesta p        F3 - A3 - C4 - A3 - | E3 - G3 - C4 - G3 - | F3 - A3 - D4 - A3 - | E3 - G#3 - B3 - G#3 -
  bass mp          F2   -    -    -    | C2   -    -    -    | D2   -    -    -    | E2   -     -    -
`;

const back = `
  chords        Am                  | F                    | Dm                   | E
  celesta mf    E5 - - -  C5 - -  - | A4 - C5 -  F5 - -  - | D5 - F5 -  A5 - -  - | G#5 - E5 -   B4 - -  -
  pizzicato p   E3 - - A3 -  - C4 - | F3 - -  A3 -  - C4 - | F3 - -  A3 -  - D4 - | E3  - -  G#3 -  - B3 -
  bass mp       A1   -    -    E2   | F2   -     -    C2   | D2   -     -    A2   | E2    -      -    B1
  woodblock pp  -  - - -  -  - -  - | -  - -  -  -  - x  - | -  - -  -  -  - -  - | -   - -  -   -  - x  -
`;

export default {
  role: 'music',
  bar: 2.6,
  parts: [theme, answer, middle, back],
} satisfies Tune;
