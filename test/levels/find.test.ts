import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { drag, place, prove, tap, wait } from './prove.ts';

const count = (times: number) => tap(...Array(times).fill('addBtn'), 'okBtn');

prove({
  400: { wrong: [tap('bee0')], right: [tap('redCircle')] },
  417: { wrong: [tap('pic')], right: [tap('redCircle')] },
  418: { wrong: [tap('item1')], right: [tap('redCircle')] },
  430: { wrong: [tap('item1')], right: [tap('redCircle')] },
  474: { wrong: [tap({ x: 115, y: 880 })], right: [tap('redCircle')] },
  475: { wrong: [tap('pic')], right: [tap('redCircle')] },
  481: { wrong: [tap('item3')], right: [drag('item3', { x: 600, y: 700 })] },
  482: {
    wrong: [tap('fire1')],
    right: [drag('fire1', 'fire2'), wait(0.5), drag('fire2', 'fire4'), wait(0.5), drag('fire4', 'fire3')],
  },
  500: { wrong: [count(3)], right: [count(7)] },
  501: { wrong: [count(1)], right: [tap('clearBtn', 'okBtn')] },
  502: { wrong: [count(4)], right: [count(5)] },
  503: { wrong: [tap('clearBtn', 'okBtn')], right: [count(5)] },
  506: { wrong: [tap('item1')], right: [tap('item2')] },
  507: { wrong: [tap('item1')], right: [tap('redCircle')] },
  508: { wrong: [tap('item1')], right: [tap('redCircle')] },
  531: { wrong: [count(4)], right: [count(5)] },
  532: { wrong: [count(14)], right: [count(2)] },
  533: { wrong: [count(10)], right: [count(10)] },
});

test('a fire keeps what it has grown when it is touched again', async () => {
  await place(482);
  const size = () => game.find('fire2').scaleX;
  const before = size();
  await game.drag('fire1', 'fire2');
  await game.run(0.3);
  const grown = size();
  expect(grown).toBeGreaterThan(before);
  await game.tap('fire2');
  await game.run(0.3);
  expect(size()).toBeCloseTo(grown);
});
