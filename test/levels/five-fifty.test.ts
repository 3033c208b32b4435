import { expect, test } from 'vitest';
import type { Point } from '../../src/engine/geometry.ts';
import { game, type Spot } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { Node } from '../../src/engine/node.ts';
import { by, drag, hold, type Move, place, prove, rub, tap, type, unsolved, wait } from './prove.ts';

const clicks = (name: string, times: number) => tap(...Array(times).fill(name));
const count = (times: number) => tap(...Array(times).fill('addBtn'), 'okBtn');
const press =
  (spot: Spot): Move =>
  () =>
    game.press(spot, 5);
/** A finger that stays for some seconds. */
const push =
  (spot: string, seconds: number): Move =>
  async () => {
    await game.press(spot);
    await game.run(seconds);
    await game.lift(spot);
  };
const BARBELL = { x: 160, y: 757 };
const BELOW = { x: 375, y: 420 };
/** The egg is out, but let go only once it is broken. */
const late: Move = async () => {
  await game.press('item2');
  await game.slide('item2', BELOW);
  await game.until(() => game.log.sounds.includes('velto_kfw_error'));
  await game.lift(BELOW);
};
/** Two fingers beside the middle of a thing, moved from one distance to another. */
const spread =
  (name: string, from: number, to: number): Move =>
  () => {
    const at = game.at(name);
    const [left, right] = [-1, 1].map((side): [Point, Point] => [
      { x: at.x + side * from, y: at.y },
      { x: at.x + side * to, y: at.y },
    ]);
    return game.pinch(left, right);
  };

prove({
  550: { wrong: [tap('item4')], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  551: {
    wrong: [tap('basketball')],
    right: [spread('hoop', 30, 70), tap('basketball')],
  },
  552: {
    wrong: [press(BARBELL), late],
    right: [drag('item2', BELOW), unsolved, press(BARBELL), drag('item2', BELOW)],
  },
  553: {
    wrong: [drag('pot', 'dish')],
    right: [
      drag('noodleCake', 'dish'),
      wait(0.5),
      drag('pot', 'dish'),
      wait(2),
      push('dish', 1.8),
      unsolved,
      push('dish', 3.1),
    ],
  },
  554: { wrong: [count(1)], right: [tap('minusBtn', 'okBtn')] },
  555: { wrong: [count(5)], right: [count(1)] },
  556: { wrong: [count(3)], right: [count(1)] },
  557: { wrong: [type('editBox', '10'), tap('okBtn')], right: [type('editBox', ' 410 '), tap('okBtn')] },
  558: { wrong: [drag('rock', 'wall')], right: [tap('redCircle')] },
  559: { wrong: [drag('meat', by('dog', -175, 50))], right: [rub('dog')] },
  560: { wrong: [tap('covered')], right: [rub('covered')] },
  561: { wrong: [tap('561-1')], right: [rub('mark')] },
  562: { wrong: [tap('bulb')], right: [tap('562-1'), wait(0.3), drag('bulb', { x: 740, y: 900 })] },
  563: { wrong: [tap('young')], right: [drag('rice', 'cooker')] },
  564: [
    tap('window2/guest'),
    drag('window1/item1', { x: 195, y: 900 }),
    tap('window1/guest'),
    unsolved,
    tap('window1/friend'),
  ],
  565: { wrong: [drag('strongWoman', 'boy')], right: [drag('strongWoman', 'man')] },
  566: { wrong: [tap('box')], right: [hold('HANDSTAND')] },
  567: { wrong: [tap('box')], right: [hold('HANDSTAND')] },
  568: {
    wrong: [hold('SIDE_LIE_TOWARD_RIGHT')],
    right: [press('hongbao1'), hold('SIDE_LIE_TOWARD_RIGHT')],
  },
  569: [hold('HANDSTAND'), unsolved, wait(0.5), spread('dice', 70, 25), hold('HANDSTAND')],
  570: {
    wrong: [tap('item1', 'item3')],
    right: [tap('item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7'), unsolved, tap('item8')],
  },
  571: {
    wrong: [clicks('goBtn', 17)],
    right: [drag('bulb', by('bulb', -90, -200)), clicks('goBtn', 19), unsolved, tap('goBtn')],
  },
  572: { wrong: [push('goBtn', 0.8)], right: [push('goBtn', 1.2)] },
  573: { wrong: [push('move2', 2)], right: [drag('apple', 'woman')] },
  574: {
    wrong: [push('move2', 1.2), tap('goBtn'), wait(0.3), tap('goBtn'), wait(0.3), tap('goBtn')],
    right: [wait(1), drag('marker', 'champion'), push('move1', 1.2), tap('goBtn')],
  },
  575: [drag('item1', 'item2'), unsolved, drag('item5', 'item6')],
  576: { wrong: [count(3)], right: [tap('clearBtn', 'okBtn')] },
  577: { wrong: [count(6)], right: [drag('question', by('question', 0, 100)), count(2)] },
  578: { wrong: [count(9)], right: [spread('quilt', 60, 180), count(1)] },
  579: { wrong: [count(12)], right: [tap('clearBtn'), count(9)] },
  580: { wrong: [tap('item4')], right: [tap('item2')] },
  581: { wrong: [tap('globe')], right: [tap('redCircle')] },
  582: { wrong: [tap('princess')], right: [tap('redCircle')] },
  583: { wrong: [drag('curtain', { x: 600, y: 667 })], right: [tap('redCircle')] },
  584: {
    wrong: [tap('redCircle'), wait(0.3), tap('redCircle'), wait(0.3), tap('staff')],
    right: [tap('redCircle'), wait(0.3), tap('redCircle'), wait(0.3), unsolved, tap('redCircle')],
  },
  585: { wrong: [tap('item3')], right: [tap('redCircle')] },
  586: { wrong: [tap('item3')], right: [drag('item3', by('item3', 0, 250)), tap('odd')] },
  587: { wrong: [drag('fake1', 'mountain'), wait(1)], right: [drag('sun', 'mountain')] },
  588: { wrong: [wait(1)], right: [wait(1), drag('prince', 'moon')] },
  589: { wrong: [drag('racer', 'bicycle')], right: [drag('newCart', 'oldCart')] },
  590: { wrong: [tap('sun')], right: [drag('sun', { x: 740, y: 900 })] },
  591: [tap('item6', 'item6', 'item2', 'item2'), unsolved, tap('item2')],
  592: { wrong: [tap('item1')], right: [hold('HANDSTAND')] },
  593: { wrong: [tap('universe')], right: [drag('asian', 'world'), unsolved, drag('universe', 'world')] },
  594: [hold('SHAKE')],
  595: { wrong: [count(1)], right: [tap('clearBtn', 'okBtn')] },
  596: { wrong: [drag('firecracker', { x: 375, y: 600 })], right: [rub('old')] },
  597: { wrong: [tap('item2')], right: [rub('warlord')] },
  598: { wrong: [push('item1', 1)], right: [push('item2', 1.6)] },
  599: { wrong: [tap('item6')], right: [wait(1), drag('hurdle1', by('hurdle1', 0, -90)), tap('item6')] },
});

test('the answer of level 585 lies wherever the host shows the number of the level', async () => {
  const host = new Node('Canvas');
  const title = host.addChild(new Node('levelTitle'));
  title.position = { x: -200, y: 500 };
  const number = title.addChild(new Node('count'));
  number.position = { x: 70, y: 5 };
  number.addComponent(Label, (label) => {
    label.string = '312';
  });
  await place(585, host);
  await game.run(0.1);
  expect(game.at('redCircle')).toEqual(game.at(number));
});
