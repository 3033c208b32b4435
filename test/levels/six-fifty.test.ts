import { expect, test, vi } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { Node } from '../../src/engine/node.ts';
import { host } from '../../src/levels/forms/host.ts';
import { by, drag, hold, place, prove, tap, type, unsolved, wait } from './prove.ts';

const plus = (times: number) => tap(...Array(times).fill('addBtn'), 'okBtn');
const keyed = (number: string) => tap(...[...number].map((digit) => `numBtn${digit}`), 'okBtn');
const idiom = (...chars: number[]) => tap(...chars.map((i) => `char${i}`));
/** Holds the digits down until they can be copied, and pastes them. */
const copied = async () => {
  const copy = vi.spyOn(host, 'copy');
  await game.press('pic');
  await game.run(0.9);
  expect(game.find('copyBtn').active).toBe(false);
  await game.run(0.2);
  await game.lift('pic');
  await game.tap('copyBtn');
  await game.type('editBox', copy.mock.calls[0][0]);
};
/** Leads the fish past whoever would snatch it. */
const aroundTheDog = async () => {
  const corner = { x: 60, y: 700 };
  await game.press('fish');
  await game.slide('fish', corner);
  await game.slide(corner, 'cat');
  await game.lift('cat');
};
/** Taps five apples on their way down. */
const catchApples = async () => {
  for (let caught = 0; caught < 5; ) {
    await game.run(0.3);
    const apple = game.find('band').children.find(({ name, y }) => name === 'apple1' && Math.abs(y) < 300);
    if (!apple) continue;
    await game.tap(apple);
    caught++;
  }
};
/** Reaches into the crocodile's mouth while fingers rest on its corners. */
const reach =
  (...corners: string[]) =>
  async () => {
    for (const [i, corner] of corners.entries()) await game.press(corner, i + 1);
    const from = game.at('hand');
    const to = { x: from.x + 400, y: from.y };
    await game.press(from);
    await game.slide(from, to);
    await game.lift(to);
    for (const [i, corner] of corners.entries()) await game.lift(corner, i + 1);
  };

/** Leads the food to a fish from above, and lets go. */
const feed = (i: number) => async () => {
  await game.until(() => Math.abs(game.find(`fish${i}`).x) < 200);
  await game.drag('food', `fish${i}`);
  await game.run(1.2);
};

prove({
  600: { wrong: [drag('zebra', 'monkey')], right: [drag('zebra', 'gap')] },
  601: { wrong: [tap('unit', 'item1')], right: [drag('unit', 'gap')] },
  602: { wrong: [tap('item4')], right: [drag('one', 'fire')] },
  603: { wrong: [drag('smallPear', 'boy')], right: [drag('pear', 'boy')] },
  604: [tap('item6'), drag('balloon1', by('balloon1', -130, 0)), unsolved, drag('torn', by('torn', 150, 0))],
  606: { wrong: [drag('iceCream', 'customer')], right: [drag('iceCream', 'hand')] },
  607: { wrong: [type('editBox', '张飞'), tap('okBtn')], right: [type('editBox', ' 关羽 '), tap('okBtn')] },
  608: { wrong: [type('editBox', '3.14159'), tap('okBtn')], right: [copied, tap('okBtn')] },
  609: {
    wrong: [drag('ye', 'zone'), drag('huo', 'zone'), tap('summon')],
    right: [
      drag('yun', by('zone', 120, 0)),
      ...['ye', 'gong'].map((piece) => drag(piece, 'zone')),
      drag('yun', 'loong'),
      tap('summon'),
    ],
  },
  610: {
    wrong: [tap('startBtn'), wait(3)],
    right: [
      drag('rock', by('rock', 250, 0)),
      tap('startBtn', 'startBtn'),
      wait(2.8),
      drag('rock', by('rock', 250, 0)),
      tap('startBtn'),
    ],
  },
  611: {
    wrong: [tap('jumpBtn'), wait(0.5), tap('jumpBtn'), wait(0.5), tap('jumpBtn'), wait(0.6)],
    right: [drag('words', 'place2'), tap('jumpBtn'), wait(0.5), unsolved, tap('jumpBtn')],
  },
  612: { wrong: [tap('item2')], right: [hold('HANDSTAND')] },
  613: { wrong: [idiom(7, 4, 8, 3)], right: [tap('slot1', 'slot2', 'slot3', 'slot4'), idiom(9, 6, 2, 21)] },
  614: {
    wrong: [tap('item6')],
    right: [
      tap('digit3', 'digit2', 'digit1'),
      drag('dian', 'kuang2'),
      drag('digit1', 'kuang1'),
      drag('dian2', by('dian2', 300, 0)),
      unsolved,
      wait(0.2),
      drag('digit3', 'kuang5'),
    ],
  },
  615: { wrong: [plus(1)], right: [tap('clearBtn', 'okBtn')] },
  616: { wrong: [plus(1)], right: [tap('minusBtn', 'okBtn')] },
  617: { wrong: [plus(6)], right: [tap('clearBtn'), plus(4)] },
  618: { wrong: [plus(1)], right: [plus(11)] },
  619: { wrong: [plus(6)], right: [plus(1)] },
  620: { wrong: [plus(3)], right: [drag('item3', by('item3', 0, -100)), plus(1)] },
  621: { wrong: [plus(2)], right: [hold('HANDSTAND'), plus(8)] },
  622: { wrong: [plus(7)], right: [plus(2)] },
  623: { wrong: [keyed('998')], right: [tap('clearBtn'), keyed('9999')] },
  624: { wrong: [keyed('43')], right: [tap('clearBtn'), keyed('027')] },
  625: { wrong: [keyed('10')], right: [drag('stone', by('stone', 0, 100)), tap('clearBtn'), keyed('40')] },
  626: { wrong: [drag('fish', 'cat')], right: [aroundTheDog] },
  627: { wrong: [tap('ewe2')], right: [drag('black', 'ewe2')] },
  628: [drag('piece', { x: 375, y: 300 }), unsolved, wait(0.3), drag('piece', 'slot')],
  629: [drag('car1', 'guidepost'), unsolved, drag('red', 'guidepost')],
  630: { wrong: [drag('tomato', 'chocolate'), tap('egg')], right: [drag('egg', 'chocolate')] },
  632: [tap('button', 'noughts', 'button'), unsolved, drag('noughts', by('noughts', 0, -100)), tap('button')],
  633: [tap('goBtn'), wait(0.5), drag('fish', 'man')],
  635: { wrong: [tap('saw')], right: [drag('hole', 'wall')] },
  636: {
    wrong: [drag('scissors', 'rock1')],
    right: [
      drag('paper1', 'rock1'),
      drag('rock2', 'paper2'),
      drag('scissors', by('scissors', 0, -200)),
      drag('scissors', 'paper1'),
      unsolved,
      drag('scissors', 'paper2'),
    ],
  },
  637: { wrong: [drag('runner', 'zombie3')], right: [drag('runner', 'yellowCar')] },
  638: {
    wrong: [tap('carrot')],
    right: [drag('foot', 'slot3'), drag('head', 'slot1'), unsolved, drag('body', 'slot2')],
  },
  645: { wrong: [tap('cow1')], right: [drag('cow1', 'cow2'), unsolved, wait(2), tap('calf')] },
  646: [drag('digit', by('digit', 0, 90))],
  647: { wrong: [tap('hand')], right: [drag('hand', by('hand', 10, -60)), unsolved, drag('hand', by('hand', 0, 60))] },
  648: [hold('SHAKE')],
  649: { wrong: [tap('bottle')], right: [hold('HANDSTAND', 0.2), wait(0.2), unsolved, hold('HANDSTAND')] },
  650: {
    wrong: [tap('stove'), drag('cheese', 'stove')],
    right: [tap('stove'), drag('can', 'stove'), unsolved, wait(0.2), tap('stove')],
  },
  651: [catchApples],
  652: {
    wrong: [tap('goBtn'), wait(2)],
    right: [drag('rock', 'stone'), tap('goBtn')],
  },
  653: {
    wrong: [tap('cat')],
    right: [
      drag('box', by('box', 0, -80)),
      drag('match', 'flash'),
      unsolved,
      drag('match', 'striker'),
      drag('match', 'flash'),
    ],
  },
  654: { wrong: [tap('dog')], right: [drag('pick', 'ground'), wait(0.5), unsolved, drag('bone', 'dog')] },
  655: { wrong: [plus(5)], right: [plus(1)] },
  656: { wrong: [plus(6)], right: [drag('question', by('question', 0, 150)), plus(2)] },
  657: { wrong: [plus(1)], right: [drag('question', by('question', 0, 100)), plus(4)] },
  658: { wrong: [plus(4)], right: [plus(1)] },
  659: { wrong: [plus(8)], right: [plus(4)] },
  660: { wrong: [keyed('28')], right: [tap('clearBtn'), keyed('05')] },
  661: [drag('zero1', 'slot2'), drag('zero2', 'slot2'), unsolved, drag('zero2', 'slot1')],
  673: {
    wrong: [tap('item2')],
    right: [1, 2, 3].map((i) => drag('man', by(`item${i}`, -200, 40))).concat(unsolved, tap('item2')),
  },
  674: {
    wrong: [drag('cone1', 'cone2')],
    right: [drag('cone1', 'tub'), wait(0.3), drag('cone2', 'tub'), unsolved, wait(0.3), drag('cone2', 'tub')],
  },
  675: {
    wrong: [tap('cream')],
    right: [drag('hat', 'woman'), drag('ball', 'hat'), wait(0.3), unsolved, drag('hat', 'woman')],
  },
  676: [tap('couch', 'wallet'), unsolved, wait(0.3), tap('wallet')],
  685: { wrong: [reach('corner1')], right: [reach('corner1', 'corner2')] },
  686: { wrong: [feed(1), feed(1)], right: [feed(2), feed(3), unsolved, feed(4)] },
  687: {
    wrong: [drag('card1', 'card2'), tap('goBtn')],
    right: [drag('card1', 'card3'), wait(0.3), drag('card2', 'card3'), wait(0.3), tap('goBtn')],
  },
  688: { wrong: [tap('lure'), wait(0.6)], right: [drag('crate', { x: 375, y: 727 }), tap('lure')] },
  689: {
    wrong: [tap('door2', 'door6', 'goBtn'), wait(2)],
    right: [tap('door2', 'door6', 'door7', 'door10', 'goBtn')],
  },
  690: {
    wrong: [tap('mirror1', 'sun'), wait(1)],
    right: [tap('mirror1', 'mirror1', 'mirror1', 'mirror2'), wait(0.2), tap('sun')],
  },
  691: {
    wrong: [drag('mouse', 'cat'), drag('cricket', 'cat')],
    right: [drag('leaf', 'cricket'), drag('cricket', 'mouse'), unsolved, drag('mouse', 'cat')],
  },
  692: { wrong: [drag('bowl', 'lips')], right: [tap('nail'), wait(0.7), drag('bowl', 'lips')] },
  693: {
    wrong: [tap('cup2'), wait(0.5)],
    right: [wait(3), tap('nose', 'cup1', 'cup1', 'cup2'), unsolved, tap('cup3')],
  },
});

test('level 628 asks for the number that its title shows', async () => {
  const host = new Node('Canvas');
  const title = host.addChild(new Node('levelTitle'));
  title.position = { x: 30, y: 600 };
  title.addChild(new Node('levelLabel')).addComponent(Label, (label) => {
    label.string = '312';
  });
  await place(628, host);
  await game.run(0.2);
  expect(game.find('sum').get(Label)?.string).toBe('= 32250');
  await game.drag(title, 'slot');
  await game.until(() => game.log.events.includes('game_success2'));
});

test('the balls of level 621 come out once, with the answer at the latest', async () => {
  const vibrate = vi.spyOn(host, 'vibrate');
  await place(621);
  await plus(10)();
  await game.run(0.3);
  expect(vibrate).toHaveBeenCalledTimes(1);
  await game.hold('HANDSTAND', 1);
  expect(vibrate).toHaveBeenCalledTimes(1);
});
