import { drag, hold, pinch, prove, rub, tap, wait } from './prove.ts';

prove({
  297: { wrong: [tap('digger')], right: [drag('person', { x: 375, y: 1150 })] },
  298: {
    wrong: [tap('shape')],
    right: [drag('shape', { x: 760, y: 647 })],
  },
  299: { wrong: [tap('bottle')], right: [drag('bottle', 'man')] },
  300: { wrong: [tap('duckMouth3')], right: [drag('duckMouth1', { x: 375, y: 650 })] },
  301: {
    wrong: [tap('okBtn')],
    right: [drag('okBtn', { x: 375, y: 400 }), tap(...Array(5).fill('skipBtn'))],
  },
  302: { wrong: [tap('item1')], right: [rub('point', 6, 40)] },
  303: { wrong: [tap('book1')], right: [pinch(['book1', 'book1'], ['book2', 'book2'])] },
  304: {
    wrong: [tap('item1')],
    right: [
      pinch(
        [
          { x: 520, y: 707 },
          { x: 470, y: 707 },
        ],
        [
          { x: 590, y: 707 },
          { x: 650, y: 707 },
        ],
      ),
    ],
  },
  305: { wrong: [tap('ball0', 'okBtn')], right: [hold('HANDSTAND')] },
  306: { wrong: [tap('addBtn', 'okBtn')], right: [tap('minusBtn', 'okBtn')] },
  307: { wrong: [tap('item3')], right: [tap('answer')] },
  308: { wrong: [tap('addBtn', 'okBtn')], right: [tap('two')] },
  309: { wrong: [drag('cloud', 'mountain')], right: [drag('sun', 'mountain')] },
  310: { wrong: [drag({ x: 655, y: 287 }, { x: 575, y: 327 }), tap('egg')], right: [drag('brick', 'egg')] },
  311: {
    wrong: [drag('item2', { x: 740, y: 867 }), wait(3.2), tap('dragonBall')],
    right: [drag('item1', { x: 10, y: 867 }), tap('dragonBall')],
  },
});
