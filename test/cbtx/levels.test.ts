import { describe, expect, test } from 'vitest';
import { actorType, Common, LEVELS, MAXLEVEL } from '../../src/cbtx/game/define/GameDefine.ts';
import type { level } from '../../src/cbtx/game/define/level.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { worldBox } from '../../src/engine/boxes.ts';
import { Collider } from '../../src/engine/colliders.ts';
import { Rect } from '../../src/engine/geometry.ts';
import { game } from '../../src/engine/headless.ts';
import type { Node } from '../../src/engine/node.ts';
import { readPrefab } from '../../src/engine/resources.ts';
import { enter, heads, step } from './play.ts';

const numbers = Array.from({ length: MAXLEVEL }, (_, i) => i + 1);
const read = async (n: number) => ((await readPrefab(`${LEVELS}${n}`)) as ReturnType<typeof level>).data;

async function play(at: SkarnGame, steps: string[], pause = 0): Promise<string> {
  for (const one of steps) {
    if (at.isGame) await step(at, one);
    await game.run(pause);
  }
  for (let i = 0; i < 10 && at.isGame; i++) await game.run(1);
  return at.isGame ? 'stuck' : at.isWin ? 'won' : 'lost';
}

/** The screen between the counters and the buttons; rings may stick out of the rock as far as the edge. */
const SCREEN = new Rect(0, 216, 750, 1334 - 122);

function outside({ levelGame, needleList }: SkarnGame): string[] {
  const rock = levelGame?.node.child('fill') as Node;
  return [rock, ...needleList.map(({ node }) => node)]
    .filter((one) => !SCREEN.holds(worldBox(one)))
    .map(({ name }) => name);
}

function touching({ boxList, needleList }: SkarnGame): string[] {
  const pins = needleList.map(({ node }) => node);
  const others = [...pins, ...boxList.map(({ node }) => node)];
  return pins.flatMap((pin) =>
    others
      .filter(
        (other) => other !== pin && pin.getAll(Collider).some((a) => other.getAll(Collider).some((b) => a.meets(b))),
      )
      .map(({ name }) => `${pin.name} ${name}`),
  );
}

describe.each(numbers)('level %i', (n) => {
  test('is won by its guide, not by waiting, and can go wrong', async () => {
    const { boxes, pins, guide } = await read(n);
    const actors = Object.values(boxes).map(({ actor }) => actor);
    expect(actors).toContain(actorType.man);
    expect(actors).toContain(actorType.monster);
    expect(guide.length).toBeLessThanOrEqual(10);

    const at = await enter(n);
    expect(outside(at), 'not on the screen').toEqual([]);
    expect(touching(at), 'in the way of a pin').toEqual([]);
    await game.run(10);
    expect(at.isGame, 'left alone').toBe(true);
    for (const { node, isMove } of heads(at)) expect(isMove, `${node.name} is held by no pin`).toBe(false);
    expect(await play(at, guide)).toBe('won');
    expect(at.guideStep).toBe(guide.length);

    const ends: string[] = [];
    for (const first of Object.keys(pins)) {
      if (guide[0] === first) continue;
      const again = await enter(n);
      // The forced guide of the first levels would let only the right pin move.
      if (n <= Common.ForceLevel) again.onGuideEnd();
      ends.push(await play(again, [first, ...guide.filter((one) => one !== first)], 5));
    }
    expect(
      ends.some((end) => end !== 'won'),
      `wrong ways end ${ends}`,
    ).toBe(true);
  });
});
