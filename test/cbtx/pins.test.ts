import { expect, test } from 'vitest';
import { Needle } from '../../src/cbtx/game/Needle.ts';
import { game } from '../../src/engine/headless.ts';
import { drag, enter, pin, step } from './play.ts';

test('in the first levels only the pin of the next step moves', async () => {
  const play = await enter(2);
  const [main, right, left] = ['a', 'b', 'c'].map((name) => pin(play, name));
  const rests = main.x;
  for (const one of [main, left]) await drag(one, 230);
  expect([main.x, left.get(Needle)?.isDeath]).toEqual([rests, false]);
  await drag(right, 230);
  await drag(main, 230);
  expect(main.get(Needle)?.isDeath).toBe(true);
});

test('a pin gives way to nothing smaller than a pull, stops at another one, and goes once that is gone', async () => {
  const play = await enter(6);
  const [barred, bar] = ['a', 'b'].map((name) => pin(play, name));
  const rests = barred.x;
  await step(play, 'girl');
  await drag(barred, 9);
  expect(barred.x).toBe(rests);
  await drag(barred, 230);
  expect(barred.x - rests).toBeLessThan(20);
  expect(game.log.sounds).toContain('cbtx_needle');
  await drag(bar, 230);
  await drag(barred, 230);
  expect(barred.get(Needle)?.isDeath).toBe(true);
});

test('a pin pushed in and pulled out again opens the pipe and ends the guide', async () => {
  const play = await enter(8);
  play.uiView.showGuide(true);
  const plug = pin(play, 'b');
  await drag(plug, 230);
  expect([plug.get(Needle)?.isDeath, play.uiView.isShowGuide]).toEqual([true, false]);
});
