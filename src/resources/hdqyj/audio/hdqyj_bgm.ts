import type { Tune } from '../../../engine/sound/tune.ts';

const theme = `
  chords         D                   | A                   | Bm                  | F#m
  vibraphone mp  A4 -  D5 -   F#5 -  | E5 -  -   -  C#5 -  | D5 -  F#5 -   B5 -  | A5  -  -   -   -   -
  harp pp        D3 A3 D4 F#4 D4  A3 | E3 A3 C#4 E4 C#4 A3 | D3 B3 D4  F#4 D4 B3 | F#3 A3 C#4 F#4 C#4 A3
  bass p         D2    -      -      | A1    -      -      | B1    -       -     | F#2    -       -

  chords         G                 | D                   | Em                | A
  vibraphone mp  B5 -  A5 -  G5 -  | F#5 -  -  -   D5 -  | E5 -  G5 -  B4 -  | C#5 -  -   -  E5  -
  harp pp        G3 B3 D4 G4 D4 B3 | F#3 A3 D4 F#4 D4 A3 | E3 G3 B3 G4 B3 G3 | E3  A3 C#4 E4 C#4 A3
  bass p         G1    -     -     | D2     -      -     | E2    -     -     | A1     -      -
`;

const answer = `
  chords         G                 | D                  | Em                | Bm
  vibraphone mp  D5 -  -  -  B4 -  | A4 -  -  -   D5 -  | G5 -  -  -  E5 -  | D5 -   -  -   F#5 -
  harp pp        D3 B3 D4 G4 D4 B3 | D3 A3 D4 F#4 D4 A3 | E3 G3 B3 G4 B3 G3 | D3 F#3 B3 F#4 B3  F#3
  bass p         G1    -     -     | D2    -      -     | E2    -     -     | B1     -      -

  chords           G                 | D                     | A                    | D
  vibraphone mp    G5 -  -  -  B5 -  | A5 -   F#5 -   D5 -   | C#5 -  -   -  E5  -  | D5 -  -   -   -  -
  glockenspiel pp  -  -  -  -  -  -  | -  -   -   -   -  -   | -   -  -   -  -   -  | -  -  F#5 -   A5 D6
  harp pp          D3 G3 B3 G4 B3 G3 | D3 F#3 A3  F#4 A3 F#3 | E3  A3 C#4 E4 C#4 A3 | D3 A3 D4  F#4 D4 A3
  bass p           G1    -     -     | D2     -       -      | A1     -      -      | D2    -       -
`;

const middle = `
  chords           Bm               | F#m                  | G               | A
  marimba mp       D5 - -  -  B4  - | C#5 - -  -   A4  -   | B4 - D5 -  G5 - | E5 - -  -   -  -
  glockenspiel pp  -  - -  -  -   - | -   - -  -   F#6 C#6 | -  - -  -  -  - | -  - E6 -   A6 -
  harp pp          D3 - B3 D4 F#4 - | F#3 - A3 C#4 F#4 -   | G3 - B3 D4 G4 - | E3 - A3 C#4 E4 -
  bass p           B1   -     -     | F#2   -      -       | G1   -     -    | A1   -      -

  chords      Bm                | F#m                 | Em              | A
  marimba mp  D5 - F#5 -  B4  - | A4  - C#5 -   F#5 - | E5 - -  -  G5 - | E5 - -  -   C#5 -
  harp pp     D3 - B3  D4 F#4 - | F#3 - A3  C#4 F#4 - | E3 - G3 B3 G4 - | E3 - A3 C#4 E4  -
  bass p      B1   -      -     | F#2   -       -     | E2   -     -    | A1   -      -
`;

const back = `
  chords         G                 | A                   | F#m                   | Bm
  vibraphone mp  B4 -  D5 -  G5 -  | A5 -  -   -  E5  -  | F#5 -  A5  -   C#5 -  | D5  -  -  -   -  -
  harp pp        D3 B3 D4 G4 D4 B3 | E3 A3 C#4 E4 C#4 A3 | F#3 A3 C#4 F#4 C#4 A3 | F#3 B3 D4 F#4 D4 B3
  bass p         G1    -     -     | A1    -      -      | F#2    -       -      | B1     -      -

  chords         Em                | A                    | D                   | A
  vibraphone mp  G5 -  E5 -  B4 -  | C#5 -  E5  -  -   -  | F#5 -  -  -   D5 -  | E5 -  -   -  C#5 -
  harp pp        G3 B3 E4 G4 E4 B3 | E3  A3 C#4 E4 C#4 A3 | D3  A3 D4 F#4 D4 A3 | E3 A3 C#4 E4 C#4 A3
  bass p         E2    -     -     | A1     -      -      | D2     -      -     | A1    -      -
`;

export default {
  role: 'music',
  bar: 2.5,
  parts: [theme, answer, middle, back],
} satisfies Tune;
