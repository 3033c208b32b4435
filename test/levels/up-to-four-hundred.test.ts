import { game } from '../../src/engine/headless.ts';
import { by, drag, hold, type Move, prove, rub, tap, type, unsolved, wait } from './prove.ts';

/** Two fingers on a thing that move away from each other. */
const apart =
  (name: string, up = false): Move =>
  () => {
    const at = (way: number) => by(name, up ? 0 : way, up ? way : 0)();
    return game.pinch([at(-40), at(-90)], [at(40), at(90)]);
  };

/** Two fingers on a thing that move towards each other. */
const squeeze =
  (name: string): Move =>
  () => {
    const at = (way: number) => by(name, way, 0)();
    return game.pinch([at(-110), at(-40)], [at(110), at(40)]);
  };
/** One finger that rests on a thing for a while. */
const press =
  (name: string, seconds: number): Move =>
  async () => {
    const at = game.at(name);
    await game.press(at);
    await game.run(seconds);
    await game.lift(at);
  };

const pebble =
  (number: number): Move =>
  () =>
    game.drag(game.find('content').children[number], 'water');

/** One finger stays as a bait, another one strikes. */
const swat: Move = async () => {
  await game.press('bed');
  await game.run(2.2);
  const at = game.at('mosquito');
  await game.press(at, 1);
  await game.lift(at, 1);
  await game.lift('bed');
};

prove({
  312: { wrong: [apart('book', true)], right: [apart('book')] },
  313: {
    wrong: [drag('chest1', by('chest1', 0, -60)), tap('item2')],
    right: [drag('chest2', by('chest2', 0, -60)), tap('item2')],
  },
  314: {
    wrong: [tap('item1', 'bottleCap'), wait(1), tap('item2'), wait(1)],
    right: [rub('bottleCap', 6, 100)],
  },
  315: { wrong: [drag('rectangle', by('circle', 150, 0))], right: [hold('HANDSTAND')] },
  316: { wrong: [tap('item2')], right: [hold('HANDSTAND')] },
  317: { wrong: [tap('item3')], right: [hold('SHAKE')] },
  318: { wrong: [tap('phone')], right: [hold('FRONT')] },
  325: { wrong: [tap('shutter')], right: [drag('frame', 'mountain'), tap('shutter', 'shutter')] },
  326: { wrong: [drag('sun', by('sun', 60, 0))], right: [drag('sun', { x: 740, y: 957 }), wait(0.6), tap('owl')] },
  327: { wrong: [tap('duck')], right: [drag('title', by('duck', 0, -200)), tap('duck')] },
  328: {
    wrong: [tap('greenLongBtn'), wait(0.5), tap('greenLongBtn')],
    right: [tap('greenLongBtn'), wait(0.95), tap('greenLongBtn')],
  },
  329: { wrong: [tap('cheque')], right: [apart('cheque')] },
  330: { wrong: [tap('item1')], right: [apart('cloud')] },
  331: { wrong: [tap('point')], right: [rub('point', 8, 100)] },
  332: { wrong: [tap('item1')], right: [rub('point', 10, 120)] },
  333: { wrong: [tap('item1')], right: [rub('point', 14, 100)] },
  334: { wrong: [tap('tomato')], right: [squeeze('tomato')] },
  335: { wrong: [tap('thermometer'), press('thermometer', 2.5), unsolved], right: [press('thermometer', 3.2)] },
  336: { wrong: [tap('thermometer'), press('thermometer', 2.5), unsolved], right: [rub('thermometer', 26, 60)] },
  337: { wrong: [press('thermometer', 0.5)], right: [hold('SHAKE')] },
  338: { wrong: [tap('item1')], right: [hold('SHAKE')] },
  339: { wrong: [tap('item1', 'mouse', 'mouse')], right: [tap('mouse')] },
  340: { wrong: [drag('pencil', by('pencil', 0, 30)), wait(1)], right: [drag('pencil', by('pencil', 0, 200))] },
  341: { wrong: [tap('piece')], right: [drag('piece', 'place')] },
  342: { wrong: [tap('painting1')], right: [drag('genuine', 'painting3')] },
  343: { wrong: [tap('item1')], right: [tap('key')] },
  344: { wrong: [tap('item2')], right: [hold('HANDSTAND')] },
  345: [hold('SIDE_LIE_TOWARD_RIGHT')],
  346: { wrong: [tap('item1')], right: [tap('match')] },
  347: {
    wrong: [tap('cat', 'dog', 'square')],
    right: [tap('cat', 'dog', 'rhombus', 'pentagon', 'square')],
  },
  348: { wrong: [tap('pig'), drag('spoon', 'pig')], right: [hold('SHAKE')] },
  349: { wrong: [tap('pilot1')], right: [hold('SHAKE')] },
  364: { wrong: [type('editBox', '大连'), tap('okBtn')], right: [type('editBox', ' 青岛　'), tap('okBtn')] },
  365: { wrong: [type('editBox', '肥合'), tap('okBtn')], right: [type('editBox', '合肥'), tap('okBtn')] },
  366: { wrong: [type('editBox', '长沙发'), tap('okBtn')], right: [type('editBox', '长沙'), tap('okBtn')] },
  367: { wrong: [type('editBox', '头重'), tap('okBtn')], right: [type('editBox', '头重脚轻'), tap('okBtn')] },
  368: { wrong: [type('editBox', '尺'), tap('okBtn')], right: [type('editBox', '得寸进尺'), tap('okBtn')] },
  369: { wrong: [type('editBox', '百年好合'), tap('okBtn')], right: [type('editBox', '前功尽弃'), tap('okBtn')] },
  370: { wrong: [type('editBox', '英文字母'), tap('okBtn')], right: [type('editBox', '阿拉伯数字'), tap('okBtn')] },
  371: { wrong: [tap('item2')], right: [tap('item4')] },
  372: { wrong: [tap('crow')], right: [tap('beak')] },
  373: { wrong: [tap('star4')], right: [tap('star5')] },
  374: {
    wrong: [drag('stone', by('stone', 0, 100)), tap('bird')],
    right: [drag('stone', by('stone', 0, 100)), wait(1), pebble(2), unsolved, pebble(1)],
  },
  375: { wrong: [drag('item1', { x: 700, y: 600 }), tap('item2')], right: [drag('bagLabel', { x: 745, y: 900 })] },
  376: { wrong: [tap('item1')], right: [tap('answer')] },
  377: { wrong: [...Array(9).fill(tap('addBtn')), tap('okBtn')], right: [tap('addBtn', 'okBtn')] },
  378: { wrong: [tap('item3')], right: [drag('item3', by('item3', 0, 250)), tap('answer')] },
  379: { wrong: [drag('item1', 'item3')], right: [drag('item5', { x: 748, y: 540 })] },
  380: { wrong: [wait(7)], right: [rub('point', 60, 40)] },
  381: { wrong: [tap('cup1')], right: [hold('SHAKE')] },
  382: { wrong: [drag('bucket', 'fire2')], right: [hold('ADOWN')] },
  389: { wrong: [drag('ticket', by('ticket', 0, -60)), tap('man')], right: [apart('ticket')] },
  390: { wrong: [tap('sun'), drag('leftHand', 'play')], right: [drag('sun', 'mountain2')] },
  391: { wrong: [tap('item2')], right: [press('homeBtn', 1.1)] },
  392: [tap('mosquito'), press('bed', 2.2), wait(1.2), tap('mosquito'), wait(1), unsolved, swat],
  393: { wrong: [tap('glass2')], right: [hold('HANDSTAND')] },
  394: [tap('egg'), hold('SHAKE')],
  395: { wrong: [tap('bottle')], right: [hold('HANDSTAND')] },
  396: { wrong: [drag('fan', 'cone')], right: [hold('SHAKE')] },
  397: { wrong: [tap('house')], right: [tap('handle')] },
  398: { wrong: [tap('letter')], right: [tap('singer6')] },
  399: { wrong: [tap('fox')], right: [tap('bear')] },
  384: { wrong: [type('editBox', '36468'), tap('okBtn')], right: [type('editBox', '36469'), tap('okBtn')] },
});
