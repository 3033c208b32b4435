import { by, drag, prove, tap, wait } from './prove.ts';

const blocks = [6, 9, 10, 12, 13, 14, 15].map((i) => `cell${i}`);

prove({
  662: [drag('item1', { x: 200, y: 727 }), wait(0.5), drag('item1', { x: 10, y: 727 })],
  663: {
    wrong: [drag('item2', 'item5')],
    right: [drag('item3', 'item4'), drag('item1', 'item4'), drag('item2', 'item4')],
  },
  664: {
    wrong: [tap(...Array(3).fill('item4'))],
    right: [tap('item4', 'item4'), drag('item1', { x: 375, y: 350 }), tap(...Array(4).fill('item4'))],
  },
  665: [tap('cell0', ...blocks, 'cell0')],
  670: {
    wrong: [drag('item1', 'item3')],
    right: [drag('item1', by('item1', 130, 0)), drag('item2', by('item2', 500, 0))],
  },
  671: { wrong: [drag('item1', 'item3')], right: [tap('item2'), drag('item1', 'item3')] },
  672: {
    wrong: [drag('ball1', 'item1')],
    right: [1, 2, 3, 4, 5].map((i) => drag(`ball${i}`, 'hand')),
  },
  677: [drag('pin1', by('pin1', 0, 40)), drag('mat', by('mat', -300, 0)), drag('key', 'door')],
  678: { wrong: [tap('item5')], right: [tap('redCircle')] },
  679: { wrong: [drag('item2', 'item4')], right: [drag('item6', 'item4')] },
  680: { wrong: [drag('item1', 'item5')], right: [wait(0.6), drag('item1', 'item6')] },
});
