import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import type { Node } from '../../src/engine/node.ts';
import { app } from '../../src/hdqyj/app.ts';
import { pull, startLevel, waitForResult } from './sea.ts';

/** Positions to drag each pin to, in px from its start, by level and pin number (from 1). */
const STAGES: Record<number, number[][]> = {
  33: [[], [0, -310, -590], [0, -310, -590], [0, 150, 330, 490]],
  36: [[], [0, 140], [0, 165], [0, 200], [0, -200], [0, -200]],
  39: [[], [0, 100, 490], [0, -210, -460], [0, -310], [0, 200, 370], [0, -100, -249]],
};
STAGES[34] = STAGES[33];

const SIX: [x: number, y: number][] = [125, -170].flatMap((y) => [188, 12, -147].map((x): [number, number] => [x, y]));
const ROOMS: Record<number, [x: number, y: number][]> = {
  33: SIX,
  34: SIX,
  36: [
    [137, 210],
    [137, 30],
    [137, -195],
    [-94, -195],
    [-94, 30],
  ],
  39: [
    [-150, 121],
    [66, 121],
    [236, 121],
    [236, -146],
    [66, -146],
  ],
};

/**
 * Moves and their result, by level.
 * Move "3+" pulls pin 3 to its next position, "3-" pushes it back.
 * Result "34": the mermaid is in room 3, the shark in room 4 (counted from 0).
 */
const RESULTS: Record<number, string> = {
  33: `
    3+ 3+ 3- 2+ 2+ 2- 3+ 2- 3+ 1+: won
    3+ 3+ 3- 3+ 3+ 2+ 2- 1+: 30
    1+: lost
    2+: bitten
    3+: 01
    3+ 1+: lost
    3+ 3+: 04
    3+ 3+ 1+: lost
    3+ 3+ 2+: bitten
    3+ 3+ 3+: 34
    3+ 3+ 3+ 1+ 1+: lost
    3+ 3+ 3+ 1+ 2+ 2+: bitten
    3+ 3+ 3+ 2+: bitten
    3+ 3+ 3+ 3- 2+ 2+: bitten
    3+ 3+ 3+ 3- 2+ 3+: bitten
    3+ 3+ 3+ 3- 3- 3+ 2+ 2- 3+: bitten
    3+ 3+ 3- 1+ 2+: won
    3+ 3+ 3- 1+ 3+: lost
    3+ 3+ 3- 1+ 3- 2+: 24
    3+ 3+ 3- 1+ 3- 2+ 1- 1+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 3- 2+ 1- 2- 1+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 3- 2+ 1- 3+: won
    3+ 3+ 3- 1+ 3- 2+ 2+: 23
    3+ 3+ 3- 1+ 3- 2+ 3+: won
    3+ 3+ 3- 2+: 14
    3+ 3+ 3- 2+ 1+: won
    3+ 3+ 3- 2+ 2+: 13
    3+ 3+ 3- 2+ 2+ 2- 2- 3+: 43
    3+ 3+ 3- 2+ 2+ 2- 2- 3+ 2+ 3+: bitten
    3+ 3+ 3- 2+ 2+ 2- 2- 3+ 3+: 40
    3+ 3+ 3- 2+ 2+ 3+ 3+: bitten
    3+ 3+ 3- 2+ 2- 2+ 2+ 3+ 3+: bitten
    3+ 3+ 3- 2+ 2- 2+ 3+: bitten
    3+ 3+ 3- 2+ 2- 3+: bitten
    3+ 3+ 3- 2+ 2- 3- 1+: 24
    3+ 3+ 3- 2+ 3+: bitten
    3+ 3+ 3- 2+ 3- 1+: 24
    3+ 3+ 3- 3+ 3+ 2+: 30
    3+ 3+ 3- 3+ 3+ 2+ 2+: 40
    3+ 3- 1+: 02
    3+ 3- 1+ 1+ 3+ 3+ 3+ 2+ 2+: won
    3+ 3- 1+ 1- 2+ 1+: bitten
    3+ 3- 1+ 1- 2+ 2- 1+: bitten
    3+ 3- 1+ 1- 3+: lost
    3+ 3- 1+ 2+: bitten
    3+ 3- 1+ 3+ 1- 3+ 3+ 2+ 1+: 30
    3+ 3- 1+ 3+ 3+ 3+ 2+: 30
    3+ 3- 1+ 3+ 3+ 3+ 2+ 2+ 1+: won`,
  34: `
    1+: lost
    2+: bitten
    3+: 01
    3+ 1+: lost
    3+ 3+: 04
    3+ 3+ 1+: lost
    3+ 3+ 2+: bitten
    3+ 3+ 3+: lost
    3+ 3+ 3- 1+ 1+: lost
    3+ 3+ 3- 1+ 2+: 54
    3+ 3+ 3- 1+ 2+ 1+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2+ 2- 3- 3+ 1+ 3+ 2+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2+ 3- 3+ 1+ 1+: 03
    3+ 3+ 3- 1+ 2+ 1- 2+ 3- 3+ 1+ 1- 1+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2+ 3- 3+ 1+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 1+ 1- 1- 2+ 2+: won
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 1+ 1- 1- 3- 3- 3+: 45
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 1+ 1- 2+ 2+: won
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 1+ 2+ 2+: won
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 1- 3- 3- 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 2+: 50
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 2+ 2+ 1+: won
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 1+ 3- 3- 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 2+: 50
    3+ 3+ 3- 1+ 2+ 1- 2- 3+ 2+ 1+: 52
    3+ 3+ 3- 1+ 2+ 1- 2- 3- 3+ 1+ 1- 1+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 2- 3- 3+ 1+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 3- 3+: 24
    3+ 3+ 3- 1+ 2+ 1- 3- 3+ 1+ 1+: 05
    3+ 3+ 3- 1+ 2+ 1- 3- 3+ 1+ 1+ 1- 1- 1+ 1- 3- 3+: bitten
    3+ 3+ 3- 1+ 2+ 1- 3- 3+ 1+ 1+ 2+: 03
    3+ 3+ 3- 1+ 2+ 1- 3- 3+ 1+ 2- 3+ 3+: won
    3+ 3+ 3- 1+ 2+ 1- 3- 3+ 1+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 2+: 53
    3+ 3+ 3- 1+ 2+ 2+ 1+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+: 43
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 1- 1+: 53
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 1- 1+ 2+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 1- 2+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 1- 3+ 2+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 2+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 1+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 2- 3+ 2+: bitten
    3+ 3+ 3- 1+ 2+ 2+ 3+ 3+: bitten
    3+ 3+ 3- 1+ 2+ 2- 3+: bitten
    3+ 3+ 3- 1+ 2+ 3+: bitten
    3+ 3+ 3- 1+ 3+: lost
    3+ 3+ 3- 1+ 3- 2+: 24
    3+ 3+ 3- 1+ 3- 2+ 1- 2- 1+ 3+: 54
    3+ 3+ 3- 1+ 3- 2+ 1- 3+: 54
    3+ 3+ 3- 1+ 3- 2+ 2+ 1+: lost
    3+ 3+ 3- 1+ 3- 2+ 2+ 2- 1+ 2+: lost
    3+ 3+ 3- 1+ 3- 2+ 3+: 54
    3+ 3+ 3- 2+: 14
    3+ 3+ 3- 2+ 1+: 54
    3+ 3+ 3- 2+ 2+: 13
    3+ 3+ 3- 2+ 2+ 2- 2- 2+ 2- 3+ 3+: bitten
    3+ 3+ 3- 2+ 2+ 2- 2- 2+ 3+ 2+ 3+: bitten
    3+ 3+ 3- 2+ 2+ 2- 2- 3+: 43
    3+ 3+ 3- 2+ 2+ 2- 2- 3+ 2+ 2+: bitten
    3+ 3+ 3- 2+ 2+ 2- 2- 3+ 2+ 3+: bitten
    3+ 3+ 3- 2+ 2+ 2- 2- 3+ 3+: 40
    3+ 3+ 3- 2+ 2+ 2- 3+ 2+ 3+: bitten
    3+ 3+ 3- 2+ 2+ 3+ 3+: bitten
    3+ 3+ 3- 2+ 2- 2+ 2+ 3+ 3+: bitten
    3+ 3+ 3- 2+ 2- 2+ 3+: bitten
    3+ 3+ 3- 2+ 2- 3+: bitten
    3+ 3+ 3- 2+ 2- 3- 1+: 24
    3+ 3+ 3- 2+ 3+: bitten
    3+ 3+ 3- 2+ 3- 1+: 24
    3+ 3- 1+: 02
    3+ 3- 1+ 1- 2+ 1+: bitten
    3+ 3- 1+ 1- 2+ 2- 1+: bitten
    3+ 3- 1+ 1- 3+: lost
    3+ 3- 1+ 2+: bitten
    3+ 3- 1+ 3+ 1- 2+ 2- 3+ 1+ 1+ 2+ 2+: won
    3+ 3- 1+ 3+ 1- 2+ 2- 3+ 1+ 2+ 2+: lost
    3+ 3- 1+ 3+ 1- 2+ 2- 3+ 2+ 2+: lost`,
  36: `
    1+: 03
    1+ 2+: bitten
    1+ 3+: lost
    1+ 5+: 0-
    1+ 5+ 2+: bitten
    1+ 5+ 3+: lost
    1+ 5+ 4+: lost
    1+ 5+ 5-: 0-
    1+ 5+ 5- 2+: 4-
    1+ 5+ 5- 2+ 3+: 2-
    1+ 5+ 5- 2+ 3+ 3- 3+ 4+ 4-: 4-
    1+ 5+ 5- 2+ 3+ 3- 3+ 4+ 4- 4+: 4-
    1+ 5+ 5- 2+ 3+ 3- 3+ 4+ 5+: won
    1+ 5+ 5- 3+ 3-: 0-
    1+ 5+ 5- 5+: 0-
    1+ 5+ 5- 5+ 3+: lost
    1+ 5+ 5- 5+ 4+: lost
    1+ 5+ 5- 5+ 5- 5+: 0-
    2+: bitten
    3+: lost
    4+: lost
    5+: 04
    5+ 1+: 01
    5+ 1+ 2+: bitten
    5+ 1+ 3+: lost
    5+ 1+ 4+: lost
    5+ 1+ 5-: 01
    5+ 1+ 5- 4+: 01
    5+ 1+ 5- 4+ 4-: 01
    5+ 1+ 5- 5+: 03
    5+ 1+ 5- 5+ 2+: bitten
    5+ 1+ 5- 5+ 3+: 03
    5+ 1+ 5- 5+ 3+ 2+ 3- 5- 3+ 3-: 43
    5+ 1+ 5- 5+ 3+ 2+ 3- 5- 3+ 3- 4+ 3+: bitten
    5+ 1+ 5- 5+ 3+ 2+ 3- 5- 3+ 3- 4+ 4-: 42
    5+ 1+ 5- 5+ 3+ 2+ 3- 5- 3+ 3- 4+ 4- 4+ 4-: 43
    5+ 1+ 5- 5+ 3+ 2+ 3- 5- 3+ 3- 4+ 5+: won
    5+ 1+ 5- 5+ 3+ 2+ 5-: 23
    5+ 1+ 5- 5+ 3+ 2+ 5- 5+: bitten
    5+ 4+: lost
    5+ 5-: 04
    5+ 5- 1+ 2+: bitten
    5+ 5- 1+ 3+ 2+ 3-: 24
    5+ 5- 1+ 3+ 2+ 3- 3+: bitten
    5+ 5- 1+ 3+ 2+ 4+: won
    5+ 5- 4+ 4-: 04
    5+ 5- 5+: 03
    5+ 5- 5+ 1+: 01`,
  39: `
    1+ 1+: lost
    1+ 5+ 3+ 4+: 34
    1+ 5+ 3+ 4+ 1+ 4+ 5+ 2+: bitten
    1+ 5+ 3+ 4+ 4+: 24
    1+ 5+ 3+ 4+ 4+ 1+: 34
    1+ 5+ 3+ 4+ 4+ 1+ 4-: 34
    1+ 5+ 3+ 4+ 4+ 4- 4+: 34
    1+ 5+ 3+ 4+ 4+ 4- 4-: 24
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 1+ 2+ 1-: 23
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 1+ 2+ 2- 2+: 24
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 1+ 2+ 2- 2-: 23
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2+ 2-: 13
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2+ 2- 2+ 2-: 14
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2+ 2- 4+ 4+: bitten
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2+ 2- 4+ 4-: 43
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2+ 4+: bitten
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 2-: 14
    1+ 5+ 3+ 4+ 4+ 4- 4- 5+ 2+ 4+: bitten
    1+ 5+ 3+ 4+ 4- 4+ 4+ 4-: 21
    1+ 5+ 3+ 4+ 4- 4+ 4-: 31
    1+ 5+ 3+ 4+ 5+ 2+ 2+: bitten
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 1+: won
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 2+: bitten
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4+: 13
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4+ 2+: bitten
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4+ 4-: 13
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4+ 4- 4+ 4-: 12
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4-: 12
    1+ 5+ 3+ 5+ 2+ 2+ 2- 2- 4+ 4- 4+ 1+: won
    1+ 5+ 3+ 5+ 2+ 2+ 4+: bitten
    1+ 5+ 3+ 5+ 2+ 4+ 1+ 2+: bitten
    1+ 5+ 3+ 5+ 2+ 4+ 4+: bitten
    1+ 5+ 5+ 2+: 32
    1+ 5+ 5+ 2+ 2+ 1+: lost
    1+ 5+ 5+ 2+ 2+ 2-: 42
    1+ 5+ 5+ 2+ 2+ 2- 2+ 1+: lost
    1+ 5+ 5+ 2+ 2+ 2- 2+ 2-: 32
    1+ 5+ 5+ 2+ 2+ 2- 2-: 42
    1+ 5+ 5+ 2+ 2+ 2- 2- 2+ 2+: 31
    1+ 5+ 5+ 2+ 2- 2+ 2-: 31`,
};

const cases = Object.entries(RESULTS).flatMap(([level, rows]) =>
  rows
    .trim()
    .split('\n')
    .map((row): [level: number, moves: string, expected: string] => {
      const [moves, expected] = row.trim().split(': ');
      return [Number(level), moves, expected];
    }),
);

/** Returns the number of a character's room, or a hyphen if the character is beaten. */
function roomOf(level: number, swimmer: Node): string {
  const room = ROOMS[level].findIndex(([x, y]) => Math.hypot(swimmer.x - x, swimmer.y - y) < 20);
  return swimmer.active ? String(room) : '-';
}

/** Waits until no character has moved for a second. */
async function settle(): Promise<void> {
  const { data } = app;
  for (let calm = 0, before = ''; calm < 20 && !data.gameIsWin && !data.gameIsDie; ) {
    await game.run(0.05);
    const now = JSON.stringify(
      ['player', 'shark', 'food'].map((name) => app.page.passNode?.findByName(name)?.position),
    );
    calm = now === before && !data.BannedClick ? calm + 1 : 0;
    before = now;
  }
}

test.each(cases)('level %i: the moves "%s" lead to the result "%s"', async (level, moves, expected) => {
  await startLevel(level);
  const stages = STAGES[level].map(() => 0);
  for (const [pin, way] of moves.split(' ')) {
    const i = Number(pin);
    stages[i] += way === '+' ? 1 : -1;
    await pull(`pin${pin}`, STAGES[level][i][stages[i]]);
    await settle();
  }
  const isOver = Number.isNaN(Number.parseInt(expected, 10));
  const rooms = () => ['player', 'shark'].map((name) => roomOf(level, game.find(name))).join('');
  expect(isOver ? await waitForResult() : rooms()).toBe(expected);
});
