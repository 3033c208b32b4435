import { game } from '../../../src/engine/headless.ts';
import {
  apart,
  at,
  drag,
  expectUnsolved,
  holdUntilLit,
  type Move,
  makeGesture,
  offsetFrom,
  type Proofs,
  pinch,
  pull,
  rub,
  spread,
  spreadVertically,
  tap,
  touchFor,
  type,
  wait,
} from '../moves.ts';

const pebble =
  (number: number): Move =>
  () =>
    game.drag(game.find('content').children[number], 'water');

/** Lures the mosquito with one finger and hits it with another. */
const swat: Move = async () => {
  await game.press('bed');
  await game.run(2.2);
  const at = game.at('mosquito');
  await game.press(at, 1);
  await game.lift(at, 1);
  await game.lift('bed');
};

export default {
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
  305: { wrong: [tap('ball0', 'okBtn', 'ball0'), makeGesture('HANDSTAND')], right: [makeGesture('HANDSTAND')] },
  306: { wrong: [tap('addBtn', 'okBtn')], right: [tap('minusBtn', 'okBtn')] },
  307: { wrong: [tap('item3')], right: [tap('answer')] },
  308: { wrong: [tap('addBtn', 'okBtn')], right: [tap('two')] },
  309: { wrong: [drag('cloud', 'cone')], right: [drag('sun', 'cone')] },
  310: { wrong: [drag({ x: 655, y: 287 }, { x: 575, y: 327 }), tap('egg')], right: [drag('brick', 'egg')] },
  311: {
    wrong: [drag('item2', { x: 740, y: 867 }), wait(3.2), tap('dragonBall')],
    right: [drag('item1', { x: 10, y: 867 }), tap('dragonBall')],
  },
  312: { wrong: [spreadVertically('book', 40, 90)], right: [apart('book')] },
  313: {
    wrong: [pull('chest1', 0, -60), tap('item2')],
    right: [pull('chest2', 0, -60), tap('item2')],
  },
  314: {
    wrong: [tap('item1', 'bottleCap'), wait(1), tap('item2'), wait(1)],
    right: [rub('bottleCap', 6, 100)],
  },
  315: { wrong: [drag('rectangle', offsetFrom('circle', 150, 0))], right: [makeGesture('HANDSTAND')] },
  316: { wrong: [tap('item2')], right: [makeGesture('HANDSTAND'), expectUnsolved, tap('item2')] },
  317: { wrong: [tap('item3')], right: [makeGesture('SHAKE')] },
  318: { wrong: [tap('phone')], right: [makeGesture('FRONT')] },
  319: { wrong: [tap('addBtn', 'okBtn')], right: [tap(...Array(11).fill('addBtn'), 'okBtn')] },
  320: {
    wrong: [tap('addBtn', 'okBtn'), tap('clearBtn')],
    right: [tap(...Array(7).fill('addBtn'), 'minusBtn', 'okBtn')],
  },
  321: { wrong: [tap('item1')], right: [tap('item3')] },
  322: { wrong: [drag('item1', 'flower1')], right: [wait(1.7), tap('item2')] },
  323: { wrong: [tap('item2')], right: [tap('item1')] },
  324: { wrong: [tap('meat')], right: [drag('meat', { x: 760, y: 500 })] },
  325: { wrong: [tap('shutter')], right: [tap('shutter'), drag('frame', 'mountain'), expectUnsolved, tap('shutter')] },
  326: { wrong: [pull('sun', 60)], right: [drag('sun', { x: 740, y: 957 }), wait(0.6), tap('owl')] },
  327: { wrong: [tap('duck')], right: [drag('title', offsetFrom('duck', 0, -200)), tap('duck')] },
  328: {
    wrong: [tap('greenLongBtn'), wait(0.5), tap('greenLongBtn')],
    right: [tap('greenLongBtn'), holdUntilLit('greenLongBtn', 'bulb5')],
  },
  329: { wrong: [tap('cheque')], right: [apart('cheque')] },
  330: { wrong: [tap('item1')], right: [apart('cloud')] },
  331: { wrong: [tap('point')], right: [rub('point', 8, 100)] },
  332: { wrong: [tap('item1')], right: [rub('point', 10, 120)] },
  333: { wrong: [tap('item1')], right: [rub('point', 14, 100)] },
  334: { wrong: [tap('tomato')], right: [spread('tomato', 110, 40)] },
  335: {
    wrong: [tap('thermometer'), touchFor('thermometer', 2.5), expectUnsolved],
    right: [touchFor('thermometer', 3.2)],
  },
  336: {
    wrong: [tap('thermometer'), touchFor('thermometer', 2.5), expectUnsolved],
    right: [rub('thermometer', 26, 60)],
  },
  337: { wrong: [touchFor('thermometer', 0.5)], right: [makeGesture('SHAKE')] },
  338: { wrong: [tap('item1')], right: [makeGesture('SHAKE')] },
  339: { wrong: [tap('item1', 'mouse', 'mouse')], right: [tap('mouse')] },
  340: { wrong: [pull('pencil', 0, 30), wait(1)], right: [pull('pencil', 0, 200)] },
  341: { wrong: [tap('piece')], right: [drag('piece', 'place')] },
  342: { wrong: [tap('painting1')], right: [drag('genuine', 'painting3'), expectUnsolved, tap('painting3')] },
  343: { wrong: [tap('item1')], right: [tap('key')] },
  344: { wrong: [tap('item2')], right: [makeGesture('HANDSTAND')] },
  345: [makeGesture('SIDE_LIE_TOWARD_RIGHT')],
  346: { wrong: [tap('item1')], right: [tap('match')] },
  347: {
    wrong: [tap('cat', 'dog', 'square')],
    right: [tap('cat', 'dog', 'rhombus', 'pentagon', 'square')],
  },
  348: { wrong: [tap('pig'), drag('hammer', 'pig')], right: [makeGesture('SHAKE')] },
  349: { wrong: [tap('pilot1')], right: [makeGesture('SHAKE')] },
  350: { wrong: [tap('addBtn', 'okBtn')], right: [tap(...Array(5).fill('addBtn'), 'okBtn')] },
  351: {
    wrong: [tap('greenLongBtn'), wait(0.45), tap('greenLongBtn')],
    right: [tap('greenLongBtn'), holdUntilLit('greenLongBtn', 'bulb4')],
  },
  352: { wrong: [tap('2')], right: [wait(1), tap('1', '2', '3', '4', '5', '6', '7', '8')] },
  353: [tap('shootBtn', 'boss', 'boss', 'boss', 'boss', 'boss')],
  354: { wrong: [tap('hero')], right: [tap('shootBtn'), wait(1), drag('hero', 'boss'), wait(0.5), tap('shootBtn')] },
  355: [
    tap('shootBtn'),
    wait(1),
    pinch(
      [
        { x: 360, y: 497 },
        { x: 290, y: 497 },
      ],
      [
        { x: 390, y: 497 },
        { x: 460, y: 497 },
      ],
    ),
    wait(0.5),
    tap('shootBtn'),
  ],
  356: {
    wrong: [tap({ x: 375, y: 697 })],
    right: [
      pinch(
        [
          { x: 320, y: 697 },
          { x: 250, y: 697 },
        ],
        [
          { x: 350, y: 697 },
          { x: 420, y: 697 },
        ],
      ),
    ],
  },
  357: {
    wrong: [drag('body', { x: 205, y: 790 })],
    right: [pull('body', 0, -130), pull('body', 0, 100)],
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
  360: { wrong: [tap('cageRoot')], right: [drag('cageRoot', { x: 375, y: 540 })] },
  361: { wrong: [tap('pirate')], right: [drag('hook1', { x: 580, y: 627 })] },
  362: {
    wrong: [drag('girl', 'apple'), tap('apple'), wait(2)],
    right: [pull('bar', 290), tap('apple')],
  },
  363: { wrong: [tap('orangutan1')], right: [drag('stone', 'orangutan5')] },
  364: { wrong: [type('editBox', '大连'), tap('okBtn')], right: [type('editBox', ' 青岛　'), tap('okBtn')] },
  365: { wrong: [type('editBox', '肥合'), tap('okBtn')], right: [type('editBox', '合肥'), tap('okBtn')] },
  366: { wrong: [type('editBox', '长沙发'), tap('okBtn')], right: [type('editBox', '长沙'), tap('okBtn')] },
  367: { wrong: [type('editBox', '头重'), tap('okBtn')], right: [type('editBox', '头重脚轻'), tap('okBtn')] },
  368: { wrong: [type('editBox', '尺'), tap('okBtn')], right: [type('editBox', '得寸进尺'), tap('okBtn')] },
  369: { wrong: [type('editBox', '百年好合'), tap('okBtn')], right: [type('editBox', '前功尽弃'), tap('okBtn')] },
  370: { wrong: [type('editBox', '英文字母'), tap('okBtn')], right: [type('editBox', '阿拉伯数字'), tap('okBtn')] },
  371: { wrong: [tap('item2')], right: [tap('item4')] },
  372: { wrong: [tap('item3')], right: [tap('beak')] },
  373: { wrong: [tap('star4')], right: [tap('star5')] },
  374: {
    wrong: [pull('stone', 0, 100), tap('bird')],
    right: [pull('stone', 0, 100), wait(1), pebble(2), expectUnsolved, pebble(1)],
  },
  375: { wrong: [drag('item1', at(0, -205)), tap('item2')], right: [drag('bagLabel', { x: 745, y: 900 })] },
  376: { wrong: [tap('item1')], right: [tap('answer')] },
  377: { wrong: [...Array(9).fill(tap('addBtn')), tap('okBtn')], right: [tap('addBtn', 'okBtn')] },
  378: { wrong: [tap('item3')], right: [pull('item3', 0, 250), tap('answer')] },
  379: { wrong: [drag('item1', 'item3')], right: [drag('item5', { x: 748, y: 540 })] },
  380: { wrong: [wait(7)], right: [rub('point', 60, 40)] },
  381: { wrong: [tap('cup1')], right: [makeGesture('SHAKE')] },
  382: { wrong: [tap('item2')], right: [makeGesture('ADOWN')] },
  383: { wrong: [tap('mouse')], right: [makeGesture('SHAKE')] },
  384: { wrong: [type('editBox', '36468'), tap('okBtn')], right: [type('editBox', '36469'), tap('okBtn')] },
  385: { wrong: [tap('fish', 'fish', 'fish', 'clearBtn', 'okBtn')], right: [tap(...Array(7).fill('addBtn'), 'okBtn')] },
  386: { wrong: [tap('addBtn', 'okBtn')], right: [tap('clearBtn', 'okBtn')] },
  387: { wrong: [tap('lift1')], right: [drag('lift1', { x: 400, y: 420 })] },
  388: { wrong: [tap('fish4')], right: [drag('fish1', 'fish4'), drag('fish4', 'fish2'), drag('fish4', 'fish3')] },
  389: { wrong: [pull('ticket', 0, -60), tap('man')], right: [apart('ticket')] },
  390: { wrong: [tap('sun'), drag('leftHand', 'play')], right: [drag('sun', 'mountain2')] },
  391: { wrong: [tap('item2')], right: [touchFor('homeBtn', 1.1)] },
  392: [tap('mosquito'), touchFor('bed', 2.2), wait(1.2), tap('mosquito'), wait(1), expectUnsolved, swat],
  393: { wrong: [tap('glass2')], right: [makeGesture('HANDSTAND')] },
  394: [tap('egg'), makeGesture('SHAKE')],
  395: { wrong: [tap('bottle')], right: [makeGesture('HANDSTAND')] },
  396: { wrong: [drag('fan', 'cone')], right: [makeGesture('SHAKE')] },
  397: { wrong: [tap('house')], right: [tap('handle')] },
  398: { wrong: [tap('singer2')], right: [tap('singer6')] },
  399: { wrong: [tap('fox')], right: [tap('bear')] },
} satisfies Proofs;
