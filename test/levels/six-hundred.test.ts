import { motion } from '../../src/engine/motion.ts';
import { by, drag, hold, prove, tap, unsolved, wait } from './prove.ts';

const blocks = [6, 9, 10, 12, 13, 14, 15].map((i) => `cell${i}`);

/** Puts the basket below an apple and shakes it down. */
const catchApple = (i: number) => [drag('basket', { x: 375 + APPLES[i], y: 377 }), hold('SHAKE', 0.2), wait(1.6)];
const APPLES = [-170, 120, -70];
const countdown = tap(...[5, 4, 3, 2, 1].map((i) => `btn${i}`));

prove({
  662: [drag('sum', { x: 60, y: 727 }), unsolved, drag('sum', { x: 10, y: 727 })],
  663: {
    wrong: [drag('circle', 'frame2'), tap('frame3')],
    right: [
      drag('square', 'frame1'),
      drag('triangle', 'frame1'),
      wait(0.3),
      drag('triangle', { x: 375, y: 200 }),
      drag('circle', 'frame1'),
      unsolved,
      drag('triangle', 'frame1'),
    ],
  },
  664: {
    wrong: [tap(...Array(3).fill('item4'))],
    right: [tap('item4', 'item4'), drag('redButton', { x: 375, y: 350 }), tap(...Array(4).fill('item4'))],
  },
  665: [tap('cell0', ...blocks, 'cell0')],
  670: {
    wrong: [drag('item1', 'item3')],
    right: [drag('item1', by('item1', 130, 0)), drag('item2', by('item2', 500, 0))],
  },
  671: {
    wrong: [tap('dog', 'dog'), drag('cat', 'fish')],
    right: [tap('dog'), drag('cat', 'fish')],
  },
  672: {
    wrong: [drag('ball1', 'snowman')],
    right: [1, 2, 3, 4, 5].map((i) => drag(`ball${i}`, 'hand')),
  },
  677: [drag('pin1', by('pin1', 0, 40)), drag('mat', by('mat', -300, 0)), drag('key', 'door')],
  678: { wrong: [tap('item5')], right: [tap('redCircle')] },
  679: { wrong: [drag('yarn', 'cat')], right: [drag('curiosity', 'cat')] },
  680: { wrong: [drag('stone', 'window1')], right: [wait(0.6), drag('stone', 'window2')] },
  681: {
    wrong: [...catchApple(0), ...catchApple(1), drag('basket', { x: 650, y: 377 }), hold('SHAKE', 0.2), wait(2)],
    right: [...catchApple(0), ...catchApple(1), unsolved, ...catchApple(2)],
  },
  682: [tap(...Array(9).fill('btn4')), wait(1), tap('btn3'), hold('HANDSTAND'), tap('btn4'), hold('HANDSTAND')],
  683: {
    wrong: [tap('btn5', 'btn3'), wait(1), countdown, wait(1)],
    right: [async () => motion.report('SIDE_LIE_TOWARD_RIGHT'), wait(0.5), countdown],
  },
  684: {
    wrong: [tap('goBtn', 'shell'), wait(7)],
    right: [tap('goBtn'), drag('shell', { x: 375, y: 300 }), tap('booster')],
  },
  697: [drag('lamp', { x: 500, y: 500 }), wait(0.5), drag('lamp', 'roof')],
  698: {
    wrong: [tap('call', 'item11', 'item1', 'item1', 'item11', 'item12')],
    right: [tap(...Array(4).fill('item10'), 'item1', 'item1', 'item5', 'item10', 'item11', 'item12')],
  },
  699: {
    wrong: [drag('spider', 'boy'), drag('hat', 'boy')],
    right: [drag('spider', 'bucket'), drag('spider', 'boy')],
  },
});
