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

test('a plane that is hit counts, a boss only swallows the shots', async () => {
  const level = await start();
  const shoot = async () => {
    level.enemyGroup[0].node.position = { x: 34, y: 0 };
    await game.run(0.3);
  };
  await shoot();
  expect([level.score, level.enemyGroup.length]).toEqual([20, 0]);
  level.upDateScore(460);
  expect(level.enemyGroup).toHaveLength(0);
  level.upDateScore(20);
  expect(level.enemyGroup.map(({ speed }) => speed)).toEqual([438.75, 438.75]);
  await shoot();
  expect([level.score, level.enemyGroup.length]).toEqual([500, 2]);
});

test('a crash ends the run, and a new one begins by itself', async () => {
  const level = await start();
  level.upDateScore(500);
  await game.until(() => !level.only1, 12);
  expect([level.enemyGroup, level.bulletGroup]).toEqual([[], []]);
  await game.drag('hero', { x: 100, y: 292 });
  expect(level.hero.x).toBe(0);
  await game.run(3.1);
  expect([level.only1, level.score, level.mask.active, level.enemyMoveSpeed]).toEqual([true, 0, true, 150]);
  await game.run(4);
  expect(level.enemyGroup).toHaveLength(1);
  expect(game.log.events).toEqual(['game_quake']);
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
