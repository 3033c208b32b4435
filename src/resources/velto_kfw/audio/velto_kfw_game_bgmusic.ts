import type { Tune } from '../../../engine/sound/tune.ts';

const theme = `
  chords         F                   | Dm7                 | Bb                     | C
  vibraphone mp  C5 - -  - A4 - -  - | D5 - -  C5 A4 - - - | -   - -   - D5 - F5  - | E5 - -  - -  - - -
  marimba p      F3 - A3 - C4 - A3 - | F3 - A3 -  C4 - - - | F3  - Bb3 - D4 - Bb3 - | E3 - G3 - C4 - - -
  bass p         F2        -         | D2         -        | Bb1         -          | C2        -

  chords         F                   | Dm7                 | Gm         C         | F
  vibraphone mp  C5 - -  - A4 - -  - | D5 - -  E5 F5 - - - | D5 - Bb4 - C5 - G4 - | A4 - -  - -  - - -
  marimba p      F3 - A3 - C4 - A3 - | F3 - A3 -  C4 - - - | G3 - Bb3 - E4 - C4 - | F3 - A3 - C4 - - -
  bass p         F2        -         | D2         -        | G1         C2        | F2        -
`;

const answer = `
  chords         Bb                     | F                    | Gm7                    | Dm
  vibraphone mp  F5  - -   - D5 - -   - | C5 - -  D5 C5 - A4 - | Bb4 - -   - D5 - G5  - | F5 - -  - -  - - -
  marimba p      F3  - Bb3 - D4 - Bb3 - | F3 - A3 -  C4 - -  - | F3  - Bb3 - D4 - Bb3 - | F3 - A3 - D4 - - -
  bass p         Bb1         -          | F2         -         | G1          -          | D2        -

  chords         Bb                     | F                   | Gm7                    | C
  vibraphone mp  F5  - -   - D5 - -   - | C5 - -  - A4 - C5 - | D5 - -   - Bb4 - D5  - | C5 - -  - -  - - -
  marimba p      F3  - Bb3 - D4 - Bb3 - | F3 - A3 - C4 - -  - | F3 - Bb3 - D4  - Bb3 - | E3 - G3 - C4 - - -
  bass p         Bb1         -          | F2        -         | G1         -           | C2        -
`;

const middle = `
  chords      Dm                 | Am                 | Bb                    | F
  celesta mp  A4 - -  - F5 - - - | E5 - -  - -  - - - | D5  - -   - Bb4 - - - | C5 - -  - -  - - -
  harp p      F3 - A3 - D4 - - - | E3 - A3 - C4 - - - | F3  - Bb3 - D4  - - - | F3 - A3 - C4 - - -
  bass p      D2        -        | A1        -        | Bb1         -         | F2        -

  chords      Gm                   | Dm                 | Bb                   | C
  celesta mp  Bb4 - -   - D5 - - - | A4 - -  - -  - - - | D5  - -   - F5 - - - | E5 - -  - -  - - -
  harp p      G3  - Bb3 - D4 - - - | F3 - A3 - D4 - - - | F3  - Bb3 - D4 - - - | E3 - G3 - C4 - - -
  bass p      G1          -        | D2        -        | Bb1         -        | C2        -
`;

const again = `
  chords           F                    | Dm7                 | Bb                     | C
  celesta mp       C5 - -  - A4 - -  -  | D5 - -  C5 A4 - - - | -   - -   - -  - -   - | E5 - -  - G5 - - -
  glockenspiel pp  -  - -  - -  - C6 A5 | -  - -  -  -  - - - | -   - D6  - -  - F6  - | -  - -  - -  - - -
  marimba p        F3 - A3 - C4 - A3 -  | F3 - A3 -  C4 - - - | F3  - Bb3 - D4 - Bb3 - | E3 - G3 - C4 - - -
  bass p           F2        -          | D2         -        | Bb1         -          | C2        -

  chords           F                    | Dm7                 | Gm         C         | F
  celesta mp       C5 - -  - A4 - -  -  | D5 - -  E5 F5 - - - | D5 - Bb4 - C5 - G4 - | A4 - -  - -  - -  -
  glockenspiel pp  -  - -  - -  - C6 A5 | -  - -  -  -  - - - | -  - -   - -  - -  - | -  - -  - C6 - F6 -
  marimba p        F3 - A3 - C4 - A3 -  | F3 - A3 -  C4 - - - | G3 - Bb3 - E4 - C4 - | F3 - A3 - C4 - -  -
  bass p           F2        -          | D2         -        | G1         C2        | F2        -
`;

const back = `
  chords         Bb                      | C                  | Dm                  | C
  vibraphone mp  D5  - -   - Bb4 - -   - | E5 - -  - C5 - - - | F5 - -  - D5 - A4 - | E5 - -  - G4 - - -
  marimba p      F3  - Bb3 - D4  - Bb3 - | E3 - G3 - C4 - - - | F3 - A3 - D4 - A3 - | E3 - G3 - C4 - - -
  bass p         Bb1         -           | C2        -        | D2        -         | C2        -
`;

/** Background music of the levels: calm, so that players can think. */
export default {
  role: 'music',
  bar: 3,
  parts: [theme, answer, middle, again, back],
} satisfies Tune;
