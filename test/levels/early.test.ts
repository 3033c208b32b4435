import { by, drag, hold, pinch, prove, tap, wait } from './prove.ts';

prove({
  214: { wrong: [tap('btn1')], right: [tap('btn5')] },
  215: { wrong: [tap('stopcock')], right: [tap('btn2')] },
  216: { wrong: [tap('btn1')], right: [tap('btn5')] },
  217: { wrong: [tap('btn1')], right: [tap('btn2')] },
  225: { wrong: [tap('hold1')], right: [pinch(['hold1', 'hold1'], ['hold2', 'hold2'])] },
  319: { wrong: [tap('addBtn', 'okBtn')], right: [tap(...Array(11).fill('addBtn'), 'okBtn')] },
  320: {
    wrong: [tap('addBtn', 'okBtn'), tap('clearBtn')],
    right: [tap(...Array(7).fill('addBtn'), 'minusBtn', 'okBtn')],
  },
  321: { wrong: [tap('item1')], right: [tap('item3')] },
  322: { wrong: [drag('item1', 'flower1')], right: [tap('item2')] },
  323: { wrong: [tap('item2')], right: [tap('item1')] },
  324: { wrong: [tap('meat')], right: [drag('meat', { x: 760, y: 500 })] },
  360: { wrong: [tap('cageRoot')], right: [drag('cageRoot', { x: 375, y: 540 })] },
  357: {
    wrong: [drag('body', { x: 205, y: 790 })],
    right: [drag('body', by('body', 0, -130)), drag('body', by('body', 0, 100))],
  },
  358: {
    wrong: [tap('shootBtn'), wait(2)],
    right: [
      pinch(
        ['target', { x: 300, y: 900 }],
        [
          { x: 400, y: 900 },
          { x: 500, y: 900 },
        ],
      ),
      tap('shootBtn'),
    ],
  },
  359: {
    wrong: [drag('dumbbell', { x: 375, y: 700 })],
    right: [
      pinch(
        [
          { x: 200, y: 487 },
          { x: 200, y: 860 },
        ],
        [
          { x: 500, y: 487 },
          { x: 500, y: 860 },
        ],
      ),
    ],
  },
  361: { wrong: [tap('pirate')], right: [drag('hook1', { x: 580, y: 627 })] },
  362: {
    wrong: [drag('girl', 'apple'), tap('apple'), wait(2)],
    right: [drag('bar', { x: 740, y: 260 }), tap('apple')],
  },
  363: { wrong: [tap('orangutan1')], right: [drag('stone', 'orangutan5')] },
  383: { wrong: [tap('mouse')], right: [hold('SHAKE')] },
  385: { wrong: [tap('fish', 'fish', 'fish', 'clearBtn', 'okBtn')], right: [tap(...Array(7).fill('addBtn'), 'okBtn')] },
  386: { wrong: [tap('addBtn', 'okBtn')], right: [tap('clearBtn', 'okBtn')] },
  387: { wrong: [tap('lift1')], right: [drag('lift1', { x: 400, y: 420 })] },
  388: { wrong: [tap('fish4')], right: [drag('fish1', 'fish4'), drag('fish4', 'fish2'), drag('fish4', 'fish3')] },
  605: { wrong: [tap('black')], right: [tap('box0', 'box4'), drag('black', 'box4')] },
  631: { wrong: [tap('balloon')], right: [drag('balloon', 'cactus')] },
  634: {
    wrong: [drag('boot', 'hook')],
    right: [
      drag({ x: 570, y: 517 }, { x: 100, y: 300 }),
      tap('apple1', 'apple1', 'apple1'),
      wait(1),
      drag('bait', 'hook'),
    ],
  },
  639: { wrong: [drag('hammer', 'man')], right: [wait(1), drag('cloud1', 'cloud2')] },
  666: {
    wrong: [tap('item4')],
    right: [drag('item1', 'item5'), drag('item2', 'item6'), drag({ x: 560, y: 417 }, { x: 670, y: 850 })],
  },
  667: [tap(...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => `spot${i}`))],
  668: { wrong: [tap('plate1')], right: [drag('plate1', { x: 150, y: 350 }), drag('plate2', { x: 600, y: 350 })] },
  669: { wrong: [tap('lips')], right: [drag('lips', { x: 375, y: 760 })] },
  694: { wrong: [drag('gift', { x: 600, y: 700 })], right: [drag('topHat', { x: 600, y: 950 }), tap('diamond')] },
  695: {
    wrong: [tap('garlic')],
    right: [
      pinch(
        [
          { x: 350, y: 947 },
          { x: 250, y: 947 },
        ],
        [
          { x: 400, y: 947 },
          { x: 500, y: 947 },
        ],
      ),
    ],
  },
  696: [drag('item1', 'item6'), drag('item2', 'item5'), wait(0.5), tap('item1')],
  713: { wrong: [tap('btn1')], right: [tap('btn2')] },
  714: { wrong: [tap('face0')], right: [tap('spot0')] },
  715: { wrong: [tap('btn1')], right: [tap('btn2')] },
  716: { wrong: [tap('btn1')], right: [tap('btn3')] },
});
