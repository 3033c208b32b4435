import type { Tune } from '../../../engine/sound/tune.ts';

const theme = `
  chords       C                       | Am                     | F                       | G
  marimba mf   G4 - C5 - E5 - D5    C5 | A4 - C5 - E5    - -  - | F5 - E5 D5 C5 - A4    - | B4 - D5 - G4    - -  -
  pizzicato p  -  - G3 - -  - C4+E4 -  | -  - A3 - C4+E4 - C4 - | -  - A3 -  -  - C4+F4 - | -  - G3 - B3+D4 - B3 -
  bass mp      C2   -    G2   -        | A2   -    E2      -    | F2   -     C3   -       | G2   -    D2      -

  chords       C                       | Am7                    | Dm        G            | C
  marimba mf   G4 - C5 - E5 - D5    C5 | A4 - C5 - E5    - G5 - | F5 - D5 - B4 - D5    - | C5 - -  - -     - -  -
  pizzicato p  -  - G3 - -  - C4+E4 -  | -  - G3 - C4+E4 - C4 - | -  - A3 - -  - B3+D4 - | -  - G3 - C4+E4 - C4 -
  bass mp      C2   -    G2   -        | A2   -    E2      -    | D2        G2           | C2   -    G2      -
`;

const answer = `
  chords          F                       | C                       | Dm                      | G
  marimba mf      A4 - C5 - F5 - G5    F5 | E5 - -  - G4    - -  -  | D5 - F5 - A5 - G5    F5 | D5 - -  - B4    - -  -
  glockenspiel p  -  - -  - -  - -     -  | -  - -  - -     - G5 E5 | -  - -  - -  - -     -  | -  - -  - -     - B5 G5
  pizzicato p     -  - A3 - -  - C4+F4 -  | -  - G3 - C4+E4 - C4 -  | -  - A3 - -  - D4+F4 -  | -  - G3 - B3+D4 - B3 -
  bass mp         F2   -    C3   -        | C2   -    G2      -     | D2   -    A2   -        | G2   -    D2      -
  shaker pp       -  - x  - -  - x     x  | -  - x  - -     - x  -  | -  - x  - -  - x     x  | -  - x  - -     - x  -

  chords          F                       | Em                     | Dm        G            | C
  marimba mf      A5 - G5 F5 C5 - F5    - | G5 - E5 - B4    - -  - | D5 - F5 - B4 - D5    - | C5 - -  - -     - -  -
  glockenspiel p  -  - -  -  -  - -     - | -  - -  - -     - -  - | -  - -  - -  - -     - | -  - -  - G5    - C6 -
  pizzicato p     -  - A3 -  -  - C4+F4 - | -  - G3 - B3+E4 - B3 - | -  - A3 - -  - B3+D4 - | -  - G3 - C4+E4 - C4 -
  bass mp         F2   -     C3   -       | E2   -    B2      -    | D2        G2           | C2   -    G2      -
  shaker pp       -  - x  -  -  - x     x | -  - x  - -     - x  - | -  - x  - -  - x     x | -  - x  - -     - x  -
`;

const middle = `
  chords         Am                  | Em                  | F                   | C
  vibraphone mp  E5 - -  - -  - C5 - | G4 - -  - B4 - -  - | A4 - -  - C5 - F5 - | E5 - -  - -  - -  -
  pizzicato p    A3 - C4 - E4 - C4 - | G3 - B3 - E4 - B3 - | A3 - C4 - F4 - C4 - | G3 - C4 - E4 - C4 -
  bass mp        A2   -    -    -    | E2   -    -    -    | F2   -    -    -    | C2   -    -    -

  chords         Am                  | Em                  | F                   | G
  vibraphone mp  E5 - -  - -  - A5 - | G5 - -  - E5 - -  - | F5 - -  - C5 - A4 - | B4 - -  - -  - -  -
  pizzicato p    A3 - C4 - E4 - C4 - | G3 - B3 - E4 - B3 - | A3 - C4 - F4 - C4 - | G3 - B3 - D4 - B3 -
  bass mp        A2   -    -    -    | E2   -    -    -    | F2   -    -    -    | G2   -    -    -
`;

const back = `
  chords       F                      | G                      | Em                     | Am7
  marimba mf   A4 - C5 - F5 - -     - | B4 - D5 - G5    - -  - | G5 - E5 - B4 - -     - | C5 - E5 - A5    - G5 -
  pizzicato p  -  - A3 - -  - C4+F4 - | -  - G3 - B3+D4 - B3 - | -  - G3 - -  - B3+E4 - | -  - G3 - C4+E4 - C4 -
  bass mp      F2   -    C3   -       | G2   -    D2      -    | E2   -    B2   -       | A2   -    E2      -
  shaker pp    -  - x  - -  - x     x | -  - x  - -     - x  - | -  - x  - -  - x     x | -  - x  - -     - x  -

  chords          Dm                     | G                      | C                      | G
  marimba mf      F5 - D5 - A4 - D5    - | B4 - -  - D5    - -  - | C5 - -  - -  - -     - | -  - -  - D5    - B4 -
  glockenspiel p  -  - -  - -  - -     - | -  - -  - -     - -  - | -  - E5 - G5 - C6    - | -  - -  - -     - -  -
  pizzicato p     -  - A3 - -  - D4+F4 - | -  - G3 - B3+D4 - B3 - | -  - G3 - -  - C4+E4 - | -  - G3 - B3+D4 - B3 -
  bass mp         D2   -    A2   -       | G2   -    D2      -    | C2   -    G2   -       | G2   -    D2      -
  shaker pp       -  - x  - -  - x     x | -  - x  - -     - x  - | -  - x  - -  - x     x | -  - x  - -     - x  -
`;

/** Background music of the start page. */
export default {
  role: 'music',
  bar: 2.3,
  parts: [theme, answer, middle, back],
} satisfies Tune;
