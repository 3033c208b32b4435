import { expect, test, vi } from 'vitest';
import { BoxCollider } from '../../src/engine/colliders.ts';
import { game } from '../../src/engine/headless.ts';
import { app } from '../../src/hdqyj/app.ts';
import { Organ, type Trigger } from '../../src/hdqyj/Organ.ts';
import { organ_3 } from '../../src/hdqyj/organ_3.ts';
import { passList } from '../../src/hdqyj/passList.ts';
import { follow, play } from './sea.ts';
import { faults } from './witness.ts';

vi.mock('../../src/hdqyj/kit/rock.ts', async (original) => (await import('./witness.ts')).watched(await original()));

/** Orders a level; `ORDERS=9999` plays them all, which takes minutes. */
const MOST = Number(process.env.ORDERS ?? 60);

const point = (one: Trigger): number[] =>
  'num' in one ? [one.num] : 'switchNum' in one ? [one.switchNum] : one.type === 'push' ? [-9999, 9999] : [];

/** Each pin a little past each of its points, and each key in each socket. */
function pulls(): string[] {
  const level = app.page.passNode;
  return (level?.gather(Organ) ?? []).flatMap((organ) => {
    const { node, MOVE_TYPE: axis, MOVE_LIMIT_MIN: low, MOVE_LIMIT_MAX: high } = organ;
    if (!node.shown || node.opacity < 255) return [];
    if (organ instanceof organ_3 && !organ.isCrash) {
      const sockets = level?.seek('key')?.parent?.name === 'keyBox' ? node.components : [];
      return sockets.flatMap((part) => (part instanceof BoxCollider ? [`key ${node.name} ${part.tag}`] : []));
    }
    const now = node[axis] - organ.ORIGINAL_POS[axis];
    const places = organ.trigger.flatMap(point).map((d) => Math.min(high, Math.max(low, d + 8 * Math.sign(d))));
    const out = places.filter((d) => Math.abs(d) > Math.abs(now) + 9);
    return [...new Set(out)].map((d) => `${node.name} ${d}`);
  });
}

/** Until nothing moves, or only what moves for ever. */
async function settle(): Promise<void> {
  const { data } = app;
  for (let i = 0, calm = 0; i < 300 && calm < 12 && !data.gameIsWin && !data.gameIsDie; i++) {
    await game.run(0.05);
    calm = data.BannedClick ? 0 : calm + 1;
  }
}

/** What the level itself knows, and where its pins are. */
function state(): string {
  const plain = (value: unknown): unknown =>
    value instanceof Set ? [...value].sort() : typeof value === 'object' || typeof value === 'function' ? null : value;
  const pins = (app.page.passNode?.gather(Organ) ?? []).map(({ node }) => [node.name, node.x | 0, node.y | 0]);
  return JSON.stringify([pins, Object.values(app.passJs ?? {}).map(plain)]);
}

test.each(passList.map(({ ActualLevel }) => ActualLevel))(
  'in whatever order the pins of level %i are pulled, nobody gets into rock or past a pin',
  async (level) => {
    const known = new Set<string>();
    const orders: string[][] = [[]];
    for (let i = 0; i < orders.length && i < MOST; i++) {
      await play(level);
      app.page.again();
      await game.until(() => app.page.passNode);
      await settle();
      for (const move of orders[i]) {
        await follow(move).catch(() => {});
        await settle();
      }
      expect([orders[i].join(', '), ...faults()]).toHaveLength(1);
      const { gameIsWin, gameIsDie } = app.data;
      const now = state();
      if (gameIsWin || gameIsDie || known.has(now)) continue;
      known.add(now);
      orders.push(...pulls().map((move) => [...orders[i], move]));
    }
  },
);
