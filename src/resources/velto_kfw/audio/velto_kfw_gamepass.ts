import type { Tune } from '../../../engine/sound/tune.ts';

const opening = `
  chords          C                      | C
  marimba mf      G4 C5 E5 G5 -  E5 G5 - | C6    -  -  - -  - - -
  glockenspiel p  -  -  -  -  -  -  -  - | C6    E6 G6 - C7 - - -
  pizzicato mp    G3 -  C4 -  E4 -  C4 - | G3+C4 -  -  - -  - - -
  bass mp         C2    -     G2    -    | C2       -    -    -
`;

const theme = `
  chords       C                       | F                      | C                       | G
  marimba mf   E5 - E5 D5 C5 - G4    - | A4 - C5 - F5 - -     - | E5 - E5 D5 C5 - E5    - | D5 - B4 - G4 - -     -
  pizzicato p  -  - G3 -  -  - C4+E4 - | -  - A3 - -  - C4+F4 - | -  - G3 -  -  - C4+E4 - | -  - G3 - -  - B3+D4 -
  bass mp      C2   -     G2   -       | F2   -    C3   -       | C2   -     G2   -       | G2   -    D2   -
  shaker pp    -  - x  -  -  - x     x | -  - x  - -  - x     - | -  - x  -  -  - x     x | -  - x  - -  - x     -

  chords       C                       | F                      | G7                      | C
  marimba mf   E5 - E5 D5 C5 - G4    - | A4 - C5 - F5 - A5    - | G5 - F5 D5 B4 - D5    - | C5 - -  - -  - -     -
  pizzicato p  -  - G3 -  -  - C4+E4 - | -  - A3 - -  - C4+F4 - | -  - G3 -  -  - B3+F4 - | -  - G3 - -  - C4+E4 -
  bass mp      C2   -     G2   -       | F2   -    C3   -       | G2   -     D2   -       | C2   -    G2   -
  shaker pp    -  - x  -  -  - x     x | -  - x  - -  - x     - | -  - x  -  -  - x     x | -  - x  - -  - x     -
`;

const answer = `
  chords           Am                  | Em                  | F                   | C
  glockenspiel mp  C6 - E6 - A6 - -  - | G6 - E6 - B5 - -  - | A5 - C6 - F6 - E6 - | E6 - -  - G5 - -  -
  pizzicato p      A3 - C4 - E4 - C4 - | G3 - B3 - E4 - B3 - | A3 - C4 - F4 - C4 - | G3 - C4 - E4 - C4 -
  bass mp          A2   -    -    -    | E2   -    -    -    | F2   -    -    -    | C2   -    -    -

  chords           Dm                  | Am                  | F                   | G
  glockenspiel mp  A5 - D6 - F6 - -  - | C6 - E6 - A5 - -  - | C6 - F6 - A6 - F6 - | G6 - -  - D6 - -  -
  pizzicato p      A3 - D4 - F4 - D4 - | A3 - C4 - E4 - C4 - | A3 - C4 - F4 - C4 - | G3 - B3 - D4 - B3 -
  bass mp          D2   -    -    -    | A2   -    -    -    | F2   -    -    -    | G2   -    -    -
`;

const middle = `
  chords      F                   | C                   | Dm                  | Am
  celesta mp  C5 - -  - A4 - -  - | E5 - -  - G4 - -  - | D5 - -  - F5 - -  - | E5 - -  - -  - -  -
  marimba p   A3 - C4 - F4 - C4 - | G3 - C4 - E4 - C4 - | A3 - D4 - F4 - D4 - | A3 - C4 - E4 - C4 -
  bass mp     F2   -    -    -    | C2   -    -    -    | D2   -    -    -    | A2   -    -    -

  chords      F                   | C                   | Dm                  | G
  celesta mp  A4 - C5 - F5 - -  - | E5 - -  - G5 - -  - | F5 - -  - D5 - -  - | B4 - -  - -  - -  -
  marimba p   A3 - C4 - F4 - C4 - | G3 - C4 - E4 - C4 - | A3 - D4 - F4 - D4 - | G3 - B3 - D4 - B3 -
  bass mp     F2   -    -    -    | C2   -    -    -    | D2   -    -    -    | G2   -    -    -
`;

const back = `
  chords       F                      | G                      | C                      | G
  marimba mf   A4 - C5 - F5 - -     - | B4 - D5 - G5 - -     - | E5 - -  - C5 - -     - | D5 - -  - G4 - -     -
  pizzicato p  -  - A3 - -  - C4+F4 - | -  - G3 - -  - B3+D4 - | -  - G3 - -  - C4+E4 - | -  - G3 - -  - B3+D4 -
  bass mp      F2   -    C3   -       | G2   -    D2   -       | C2   -    G2   -       | G2   -    D2   -
  shaker pp    -  - x  - -  - x     x | -  - x  - -  - x     - | -  - x  - -  - x     x | -  - x  - -  - x     -
`;

/** Music after a solved level: a fanfare, then a cheerful tune. */
export default {
  role: 'music',
  bar: 2.2,
  opening,
  parts: [theme, answer, middle, back],
} satisfies Tune;
