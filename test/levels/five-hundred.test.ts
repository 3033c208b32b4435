import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { motion } from '../../src/engine/motion.ts';
import { by, drag, hold, pinch, place, prove, rub, tap, wait } from './prove.ts';

const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const digits = (number: string) => tap('clearBtn', ...[...number].map((digit) => `numBtn${digit}`), 'okBtn');
const side = { x: 130, y: 900 };
const apart = (name: string) =>
  pinch([by(name, -20, 0)(), by(name, -150, 0)()], [by(name, 20, 0)(), by(name, 150, 0)()]);
const later = (move: () => ReturnType<typeof pinch>) => () => move()();
const down = (name: string) => drag(name, by(name, 0, -60));
const up = (name: string) => drag(name, by(name, 0, 60));

/** Stays so. */
const upsideDown = async () => {
  motion.report('HANDSTAND');
  await game.run(1);
};
const press = (button: string, seconds: number) => async () => {
  await game.press(button);
  await game.run(seconds);
  await game.lift(button);
};
/** Taps the screen as soon as a thing comes near a place. */
const when = (thing: string, near: () => number, within: number) => async () => {
  await game.until(() => Math.abs(game.at(thing).x - near()) < within);
  await game.tap({ x: 375, y: 500 });
};
const leap = (over: string) => when(over, () => game.at('snail').x + 110, 20);

prove({
  483: {
    wrong: [drag('dog', 'bride')],
    right: [tap('can', 'can', 'can', 'can'), drag('can', 'dog'), wait(0.6), tap('ring')],
  },
  484: [tap('mole'), drag('mole', 'hammer')],
  485: { wrong: [drag('scissors', 'paper')], right: [drag('paper', 'rock'), wait(0.3), drag('scissors', 'paper')] },
  486: {
    wrong: [drag('circle', 'circleFrame')],
    right: [drag('square', 'squareFrame'), drag('triangle', 'triangleFrame'), drag('circle', 'squareFrame')],
  },
  487: [drag('item1', 'item4'), wait(0.3), drag('item2', 'item5')],
  488: [drag('cell3', 'bar'), drag('cell1', 'bar'), drag('cell2', 'bar')],
  489: { wrong: [tap('alarmClock')], right: [down('handle')] },
  490: [rub('point', 20)],
  491: {
    wrong: [tap('item1', 'item1')],
    right: [tap('item1', 'item3', 'item4', 'item2', 'item5', 'item6', 'item7', 'item8')],
  },
  492: { wrong: [tap('hand1')], right: [later(() => pinch([by('hand1', 0, 0)(), 'hand1'], ['hand2', 'hand2']))] },
  493: { wrong: [tap('man')], right: [later(() => apart('ship'))] },
  494: [later(() => apart('chick')), wait(0.5), later(() => apart('chick')), wait(0.5), later(() => apart('chick'))],
  495: {
    wrong: [press('move2', 2), wait(2)],
    right: [drag('beam', by('beam', -215, 0)), press('move2', 4)],
  },
  496: { wrong: [when('item1', () => 180, 10)], right: [when('item1', () => 375, 15)] },
  497: { wrong: [tap('goBtn'), wait(4)], right: [tap('goBtn'), leap('duck1'), leap('item3'), leap('water')] },
  498: {
    wrong: [drag('juice', 'boy')],
    right: [rub('juice', 5), drag('juice', 'boy')],
  },
  499: [upsideDown, tap('sprinkler'), wait(1), tap('sprinkler')],
  504: { wrong: [count(4)], right: [count(6)] },
  505: { wrong: [count(0)], right: [drag('question', side), count(2)] },
  509: { wrong: [drag('tea', 'sleeper')], right: [tap('handle')] },
  510: { wrong: [tap('piece')], right: [drag('piece', 'target1')] },
  511: { wrong: [tap('piece')], right: [tap('jumpBtn'), wait(0.6), drag('piece', 'target1')] },
  515: { wrong: [drag('4-middle', 'place')], right: [drag('piece', 'place')] },
  516: { wrong: [tap('item1')], right: [drag('piece', 'place')] },
  517: { wrong: [tap('item3')], right: [drag('piece', 'place')] },
  519: { wrong: [tap('item1')], right: [drag('piece', 'place')] },
  520: { wrong: [tap('item3')], right: [drag('item3', side), tap('bagLabel')] },
  521: {
    wrong: [tap('other1')],
    right: [drag('other1', by('other1', -230, 0)), tap('ball1', 'ball2', 'ball3', 'ball4', 'ball5', 'ball6', 'ball7')],
  },
  522: { wrong: [drag('fire', 'girl')], right: [rub('girl', 20)] },
  523: { wrong: [1, 2, 4, 5, 3].map((i) => down(`finger${i}`)), right: [3, 1, 2].map((i) => down(`finger${i}`)) },
  524: { wrong: [tap('walnut1')], right: [drag('walnut1', 'walnut2')] },
  525: [tap('cloud'), wait(0.6), tap(...[1, 2, 3, 4, 5, 6, 7, 8].map((i) => `spot${i}`))],
  526: { wrong: [digits('1949')], right: [tap('handle')] },
  527: { wrong: [tap('item1')], right: [hold('HANDSTAND')] },
  528: { wrong: [tap('woman'), wait(1.2)], right: [up('woman')] },
  529: { wrong: [digits('156')], right: [digits('136')] },
  530: { wrong: [digits('136')], right: [digits('755')] },
  534: { wrong: [tap('pen')], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  535: { wrong: [drag('pen', 'cloud')], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  536: { wrong: [tap('item2')], right: [drag('item2', { x: 375, y: 1000 })] },
  537: { wrong: [tap('book1')], right: [drag('item1', side), tap('book5')] },
  538: { wrong: [tap('item2')], right: [drag('item2', { x: 760, y: 600 })] },
  539: { wrong: [tap('lowest')], right: [drag('lowest', 'eater')] },
  540: {
    wrong: [tap('item7')],
    right: [7, 8, 9, 10, 11, 12].map((i) => drag(`item${i}`, by(`item${i}`, i % 3 ? 120 : -120, 0))),
  },
  541: {
    wrong: [tap('other2')],
    right: [drag('other1', by('other1', -190, 0)), tap('ball1', 'ball2', 'ball3', 'ball4', 'ball5', 'ball6')],
  },
  542: { wrong: [tap('rock2', 'rock2')], right: [tap('rock2', 'rock2', 'rock2')] },
  543: { wrong: [tap('item1'), wait(0.6)], right: [tap('item2')] },
  544: { wrong: [tap('man')], right: [tap('skip')] },
  545: { wrong: [tap('house')], right: [drag('piece', 'target1')] },
  546: { wrong: [tap('target1'), wait(1)], right: [drag('piece', 'target1')] },
  547: { wrong: [drag('alarmClock', 'cat')], right: [drag({ x: 735, y: 607 }, { x: 560, y: 607 })] },
  548: { wrong: [tap('card2')], right: [drag('dealer', { x: -10, y: 880 })] },
  549: { wrong: [tap('startBtn')], right: [later(() => apart('cloud')), wait(2.5), tap('startBtn')] },
});

test.each([
  [485, 'scissors', 'paper'],
  [486, 'circle', 'circleFrame'],
  [489, 'alarmClock', 'sleeper'],
])('level %i: what was dropped wrongly and is taken again stays in the hand', async (id, item, onto) => {
  await place(id);
  await game.drag(item, onto);
  await game.press(item);
  const at = game.at(item);
  await game.run(1);
  expect(game.at(item)).toEqual(at);
});

test.each([
  [483, 'bride'],
  [489, 'sleeper'],
])('level %i: what the answer is about is no answer itself', async (id, name) => {
  await place(id);
  await game.tap(name);
  await game.run(1);
  expect(game.log.sounds).toEqual([]);
});

test('level 498: once the drink is shaken, other things still go home from the boy', async () => {
  await place(498);
  for (let i = 0; i < 5; i++) {
    await game.drag('juice', { x: 200, y: 300 });
    await game.run(0.3);
  }
  const home = game.at('straw');
  await game.drag('straw', 'boy');
  await game.run(1);
  expect(game.at('straw')).toEqual(home);
});
