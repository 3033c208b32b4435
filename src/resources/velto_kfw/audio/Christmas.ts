import type { Tune } from '../../../engine/sound/tune.ts';

const theme = `
  chords           C                      | C                      | C                       | C
  glockenspiel mp  E5 - E5 - E5 - -     - | E5 - E5 - E5 - -     - | E5 - G5 - C5 - -     D5 | E5 - -  - -  - -     -
  pizzicato p      -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 -  | -  - G3 - -  - C4+E4 -
  bass mp          C2   -    G2   -       | C2   -    G2   -       | C2   -    G2   -        | C2   -    G2   -
  shaker pp        x  - x  - x  - x     - | x  - x  - x  - x     - | x  - x  - x  - x     -  | x  - x  - x  - x     -

  chords           F                       | F         C             | Am        D             | G
  glockenspiel mp  F5 - F5 - F5 - -     F5 | F5 - E5 - E5 - E5    E5 | E5 - D5 - D5 - E5     - | D5 - -  - G5 - -     -
  pizzicato p      -  - A3 - -  - C4+F4 -  | -  - A3 - -  - C4+E4 -  | -  - A3 - -  - D4+F#4 - | -  - G3 - -  - B3+D4 -
  bass mp          F2   -    C3   -        | F2        C2            | A2        D2            | G2   -    D2   -
  shaker pp        x  - x  - x  - x     -  | x  - x  - x  - x     -  | x  - x  - x  - x      - | x  - x  - x  - x     -
`;

const answer = `
  chords           C                      | C                      | C                       | C
  glockenspiel mp  E5 - E5 - E5 - -     - | E5 - E5 - E5 - -     - | E5 - G5 - C5 - -     D5 | E5 - -  - -  - -     -
  pizzicato p      -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 -  | -  - G3 - -  - C4+E4 -
  bass mp          C2   -    G2   -       | C2   -    G2   -       | C2   -    G2   -        | C2   -    G2   -
  shaker pp        x  - x  - x  - x     - | x  - x  - x  - x     - | x  - x  - x  - x     -  | x  - x  - x  - x     -

  chords           F                       | F         C             | G7                     | C
  glockenspiel mp  F5 - F5 - F5 - -     F5 | F5 - E5 - E5 - E5    E5 | G5 - G5 - F5 - D5    - | C5 - -  - -  - -     -
  pizzicato p      -  - A3 - -  - C4+F4 -  | -  - A3 - -  - C4+E4 -  | -  - G3 - -  - B3+F4 - | -  - G3 - -  - C4+E4 -
  bass mp          F2   -    C3   -        | F2        C2            | G2   -    D2   -       | C2   -    G2   -
  shaker pp        x  - x  - x  - x     -  | x  - x  - x  - x     -  | x  - x  - x  - x     - | x  - x  - x  - x     -
`;

const middle = `
  chords       C                      | C                       | C                      | F
  marimba mf   G4 - E5 - D5 - C5    - | G4 - -  - -  - G4    G4 | G4 - E5 - D5 - C5    - | A4 - -  - -  - -     -
  pizzicato p  -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 -  | -  - G3 - -  - C4+E4 - | -  - A3 - -  - C4+F4 -
  bass mp      C2   -    G2   -       | C2   -    G2   -        | C2   -    G2   -       | F2   -    C3   -

  chords       F         Dm           | G                      | G7                     | C
  marimba mf   A4 - F5 - E5 - D5    - | B4 - -  - -  - -     - | G5 - G5 - F5 - D5    - | E5 - -  - -  - -     -
  pizzicato p  -  - A3 - -  - D4+F4 - | -  - G3 - -  - B3+D4 - | -  - G3 - -  - B3+F4 - | -  - G3 - -  - C4+E4 -
  bass mp      F2        D2           | G2   -    D2   -       | G2   -    D2   -       | C2   -    G2   -
`;

const back = `
  chords       C                      | C                       | C                      | F
  marimba mf   G4 - E5 - D5 - C5    - | G4 - -  - -  - G4    G4 | G4 - E5 - D5 - C5    - | A4 - -  - -  - -     -
  pizzicato p  -  - G3 - -  - C4+E4 - | -  - G3 - -  - C4+E4 -  | -  - G3 - -  - C4+E4 - | -  - A3 - -  - C4+F4 -
  bass mp      C2   -    G2   -       | C2   -    G2   -        | C2   -    G2   -       | F2   -    C3   -

  chords       F         Dm           | G                      | Dm        G7           | C
  marimba mf   A4 - F5 - E5 - D5    - | G5 - G5 - G5 - G5    - | A5 - G5 - F5 - D5    - | C5 - -  - G5 - -     -
  pizzicato p  -  - A3 - -  - D4+F4 - | -  - G3 - -  - B3+D4 - | -  - A3 - -  - D4+F4 - | -  - G3 - -  - C4+E4 -
  bass mp      F2        D2           | G2   -    D2   -       | D2        G2           | C2   -    G2   -
`;

export default {
  role: 'music',
  bar: 1.95,
  parts: [theme, answer, middle, back],
} satisfies Tune;
