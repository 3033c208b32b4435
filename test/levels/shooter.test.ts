import { expect, test } from 'vitest';
import { random } from '../../src/engine/clock.ts';
import { game } from '../../src/engine/headless.ts';
import { loop } from '../../src/engine/loop.ts';
import { touches } from '../../src/engine/touch.ts';
import { velto_kfw_level2000 } from '../../src/levels/velto_kfw_level2000.ts';
import { place } from './prove.ts';

/** A run that has just started; the first plane is still far above. */
async function start(): Promise<velto_kfw_level2000> {
  const level = (await place(2000)).get(velto_kfw_level2000) as velto_kfw_level2000;
  await game.until(() => !level.mask.active, 4);
  return level;
}

test('the muzzles fire in turns once the countdown is over', async () => {
  const level = await start();
  expect(level.bulletGroup).toHaveLength(0);
  await game.run(0.25);
  const [right, left] = level.bulletGroup.map(({ node }) => node.x);
  expect([right > 0, left < 0]).toEqual([true, true]);
});

test('a plane that is hit counts, a boss takes many shots and shows them', async () => {
  const level = await start();
  const shoot = async () => {
    level.enemyGroup[0].node.position = { x: 34, y: 0 };
    await game.run(0.3);
  };
  await shoot();
  expect([level.score, level.enemyGroup.length]).toEqual([20, 0]);
  level.upDateScore(480);
  expect(level.enemyGroup.map(({ boss }) => boss)).toEqual([true]);
  await shoot();
  expect([level.score, level.enemyGroup.length]).toEqual([500, 1]);
  expect(level.enemyGroup[0].node.child('life')?.scaleX).toBeLessThan(1);
});

test('a crash costs what was won since the last full hundred, and a new run begins by itself', async () => {
  const level = await start();
  level.upDateScore(260);
  await game.until(() => level.enemyGroup.length, 4);
  level.enemyGroup[0].node.position = level.hero.position;
  await game.run(0.1);
  expect(level.enemyGroup).toEqual([]);
  await game.drag('hero', { x: 100, y: 292 });
  expect(level.hero.x).toBe(0);
  await game.run(3.1);
  expect([level.only1, level.score, level.mask.active]).toEqual([true, 200, true]);
  await game.run(4);
  expect(level.enemyGroup.length).toBeGreaterThan(0);
  expect(game.log.events).toEqual(['game_quake']);
});

test('whoever is patient wins, also with slow hands', async () => {
  const level = await start();
  let x = 375;
  for (let i = 0; i < 600 && !game.log.events.includes('game_success2'); i++) {
    // He looks, thinks for a third of a second, and goes below whatever is nearest.
    const [next] = level.enemyGroup.map(({ node }) => node).sort((a, b) => a.y - b.y);
    const aim = next ? 375 + next.x : 375;
    await game.run(0.33);
    const to = x + Math.max(-150, Math.min(150, aim - x));
    await game.drag('hero', { x: game.at('hero').x + to - x, y: 292 });
    x = game.at('hero').x;
  }
  expect(game.log.events).toContain('game_success2');
});

test('the hero stays on the screen, and nothing stays when the level goes', async () => {
  const level = await start();
  await game.drag('hero', { x: -400, y: 292 });
  expect(level.hero.x).toBe(-300);
  for (let i = 0; i < 600; i++) {
    const at = { x: random() * 750, y: random() * 1334 };
    touches.push({ kind: i % 3 ? 'move' : 'start', id: i % 2, at });
    await game.run();
  }
  level.node.destroy();
  await game.run(0.1);
  expect(loop.busy).toEqual({ updates: 0, schedules: 0, actions: 0 });
});
