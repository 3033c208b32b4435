import { expect, test } from 'vitest';
import { namedIn } from '../../tools/pictures.ts';

test('a build finds the pictures that its code names', () => {
  const code =
    "look: 'red-apple', other: [\"own/hand\"], next: `keycap-${(n + 1) % 10}`, any: `${name}`, text: 'two words'";
  expect([...namedIn(code)]).toEqual(['red-apple', 'own/hand', 'keycap-*']);
});
