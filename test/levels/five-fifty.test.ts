import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { Node } from '../../src/engine/node.ts';
import { hold, type Move, pinch, place, prove, tap, type, unsolved, wait } from './prove.ts';

const count = (times: number) => tap(...Array(times).fill('addBtn'), 'okBtn');
const press =
  (spot: string): Move =>
  () =>
    game.press(spot, 5);

prove({
  550: { wrong: [tap('item4')], right: [hold('SIDE_LIE_TOWARD_RIGHT')] },
  554: { wrong: [count(1)], right: [tap('minusBtn', 'okBtn')] },
  555: { wrong: [count(5)], right: [count(1)] },
  556: { wrong: [count(3)], right: [count(1)] },
  557: { wrong: [type('editBox', '10'), tap('okBtn')], right: [type('editBox', ' 410 '), tap('okBtn')] },
  566: { wrong: [tap('box')], right: [hold('HANDSTAND')] },
  567: { wrong: [tap('box')], right: [hold('HANDSTAND')] },
  568: {
    wrong: [hold('SIDE_LIE_TOWARD_RIGHT')],
    right: [press('hongbao1'), hold('SIDE_LIE_TOWARD_RIGHT')],
  },
  569: [
    hold('HANDSTAND'),
    unsolved,
    wait(0.5),
    pinch(
      [
        { x: 305, y: 425 },
        { x: 345, y: 425 },
      ],
      [
        { x: 440, y: 425 },
        { x: 400, y: 425 },
      ],
    ),
    hold('HANDSTAND'),
  ],
  570: {
    wrong: [tap('item1', 'item3')],
    right: [tap('item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7'), unsolved, tap('item8')],
  },
  576: { wrong: [count(3)], right: [tap('clearBtn', 'okBtn')] },
  580: { wrong: [tap('item4')], right: [tap('item2')] },
  581: { wrong: [tap('item3')], right: [tap('redCircle')] },
  582: { wrong: [tap('item2')], right: [tap('redCircle')] },
  585: { wrong: [tap('item3')], right: [tap('redCircle')] },
  591: [tap('item6', 'item6', 'item2', 'item2'), unsolved, tap('item2')],
  592: { wrong: [tap('box')], right: [hold('HANDSTAND')] },
  594: [hold('SHAKE')],
  595: { wrong: [count(1)], right: [tap('clearBtn', 'okBtn')] },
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
