import { beforeEach, describe, expect, test } from 'vitest';
import type { Point } from '../../src/engine/geometry.ts';
import { game } from '../../src/engine/headless.ts';
import { motion } from '../../src/engine/motion.ts';
import { Node } from '../../src/engine/node.ts';
import { scenes } from '../../src/engine/scenes.ts';
import { touches } from '../../src/engine/touch.ts';
import { onPinch, onRub, onSwipe } from '../../src/levels/forms/gestures.ts';
import { PostureHold } from '../../src/levels/forms/posture.ts';

let sheet: Node;

beforeEach(() => {
  game.reset();
  sheet = new Node('sheet');
  sheet.position = { x: 300, y: 300 };
  [sheet.width, sheet.height] = [400, 400];
  scenes.world.addChild(sheet);
});

/** One touch that moves through places given from where it landed. */
async function stroke(...way: [number, number][]): Promise<void> {
  const at = ([x, y]: [number, number]) => ({ x: 300 + x, y: 300 + y });
  touches.push({ kind: 'start', id: 0, at: at([0, 0]) });
  for (const spot of way) touches.push({ kind: 'move', id: 0, at: at(spot) });
  touches.push({ kind: 'end', id: 0, at: at(way[way.length - 1]) });
  await game.run();
}

test.each<[string, [number, number][], string[]]>([
  ['a trembling finger', [[2, 2]], []],
  ['a tie is vertical', [[3, 3]], ['up']],
  [
    'the first way counts, whatever follows',
    [
      [1, 0],
      [9, 4],
      [-90, 0],
    ],
    ['right'],
  ],
  ['down', [[2, -5]], ['down']],
])('swipe: %s', async (_, way, told) => {
  const heard: string[] = [];
  onSwipe(sheet, (one) => heard.push(one));
  await stroke(...way);
  expect(heard).toEqual(told);
  await stroke([-40, 0]);
  expect(heard).toEqual([...told, 'left']);
});

test('rubbing counts moves far enough from where the finger landed', async () => {
  let moves = 0;
  onRub(sheet, () => moves++);
  await stroke([80, 0], [81, 0], [82, 0], [20, 0], [0, -90]);
  expect(moves).toBe(3);
});

test('two fingers tell how they stand to each other', async () => {
  const gaps: [Point, Point][] = [];
  onPinch(sheet, (gap, before) => gaps.push([gap, before]));
  await stroke([50, 0]);
  expect(gaps).toEqual([]);
  touches.push({ kind: 'start', id: 0, at: { x: 280, y: 300 } });
  touches.push({ kind: 'start', id: 1, at: { x: 320, y: 300 } });
  touches.push({ kind: 'move', id: 0, at: { x: 250, y: 300 } });
  touches.push({ kind: 'move', id: 1, at: { x: 320, y: 340 } });
  await game.run();
  expect(gaps).toEqual([
    [
      { x: 70, y: 0 },
      { x: 40, y: 0 },
    ],
    [
      { x: 70, y: 40 },
      { x: 70, y: 0 },
    ],
  ]);
});

describe('a posture', () => {
  const watch = (seconds: number) => {
    const found = { times: 0 };
    const hold = sheet.addComponent(PostureHold, (one) => {
      one.gesture = 'HANDSTAND';
      one.seconds = seconds;
      one.held = () => found.times++;
    });
    return { found, hold };
  };

  test('counts when it was held without a break, once for each report', async () => {
    const { found } = watch(1);
    await game.hold('HANDSTAND', 0.9);
    await game.hold('HANDSTAND', 0.9);
    expect(found.times).toBe(0);
    await game.hold('HANDSTAND', 3);
    expect(found.times).toBe(1);
  });

  test('that the phone is still in is told to the next watch', async () => {
    motion.report('HANDSTAND');
    const { hold } = watch(1);
    await game.run(0.5);
    hold.stop();
    const { found } = watch(1);
    motion.report('HANDSTAND');
    await game.run(1.5);
    expect(found.times).toBe(1);
  });
});
