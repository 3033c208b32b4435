import { describe, expect, test } from 'vitest';
import { actorType, Common, LEVELS, MAXLEVEL } from '../../src/cbtx/game/define/GameDefine.ts';
import type { level } from '../../src/cbtx/game/define/level.ts';
import type { SkarnGame } from '../../src/cbtx/game/SkarnGame.ts';
import { game } from '../../src/engine/headless.ts';
import { readPrefab } from '../../src/engine/resources.ts';
import { enter, step } from './play.ts';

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

describe.each(numbers)('level %i', (n) => {
  test('is won by its guide, not by waiting, and can go wrong', async () => {
    const { boxes, pins, guide } = await read(n);
    const actors = Object.values(boxes).map(({ actor }) => actor);
    expect(actors).toContain(actorType.man);
    expect(actors).toContain(actorType.monster);
    expect(guide.length).toBeLessThanOrEqual(10);

    const at = await enter(n);
    await game.run(10);
    expect(at.isGame, 'left alone').toBe(true);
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
