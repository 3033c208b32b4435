import { by, drag, pinch, prove, tap, wait } from './prove.ts';

prove({
  512: { wrong: [tap('girl')], right: [drag('girl', { x: 575, y: 340 }), tap('girl')] },
  513: { wrong: [drag('hammer', 'pic')], right: [wait(1), drag('pic', { x: 450, y: 727 })] },
  514: { wrong: [tap('barrel1')], right: [drag('board', { x: 375, y: 300 })] },
  518: { wrong: [tap('item1')], right: [drag('item1', 'item2'), drag('item2', by('item2', 4, 3))] },
  640: {
    wrong: [
      pinch(
        [
          { x: 375, y: 870 },
          { x: 375, y: 840 },
        ],
        [
          { x: 375, y: 930 },
          { x: 375, y: 960 },
        ],
      ),
    ],
    right: [
      pinch(
        [
          { x: 350, y: 907 },
          { x: 300, y: 907 },
        ],
        [
          { x: 400, y: 907 },
          { x: 450, y: 907 },
        ],
      ),
    ],
  },
  641: {
    wrong: [
      pinch(
        [
          { x: 100, y: 682 },
          { x: 120, y: 682 },
        ],
        [
          { x: 310, y: 682 },
          { x: 290, y: 682 },
        ],
      ),
    ],
    right: [
      pinch(
        [
          { x: 100, y: 682 },
          { x: 190, y: 682 },
        ],
        [
          { x: 310, y: 682 },
          { x: 220, y: 682 },
        ],
      ),
    ],
  },
  642: { wrong: [tap('head')], right: [drag('head', { x: 300, y: 687 })] },
  643: {
    wrong: [tap('item1', 'item4', 'item5', 'item2', 'item6', 'item3')],
    right: [tap('item6', 'item5', 'item4', 'item3', 'item2', 'item1')],
  },
  644: { wrong: [tap('goBtn'), wait(3.2)], right: [tap('goBtn', 'stage', 'stage', 'stage')] },
});
