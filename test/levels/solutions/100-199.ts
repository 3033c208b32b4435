import { game } from '../../../src/engine/headless.ts';
import type { Node } from '../../../src/engine/node.ts';
import {
  at,
  drag,
  enterCount,
  enterNumber,
  expectUnsolved,
  type Move,
  makeGesture,
  offsetFrom,
  type Proofs,
  pinch,
  posture,
  press,
  pull,
  rub,
  tap,
  tapPlus,
  touchFor,
  type,
  wait,
} from '../moves.ts';

const crash = [tap('btn'), wait(6)];

const drop = [drag('stone', { x: 452, y: 760 }), wait(0.5)];

export const touchTogether =
  (...names: string[]): Move =>
  async () => {
    for (const [id, name] of names.entries()) await game.press(name, id);
    await game.run(0.2);
    for (const [id, name] of names.entries()) await game.lift(name, id);
  };

const wipe =
  (name: string, to: { x: number; y: number }): Move =>
  async () => {
    const from = game.at(name);
    await game.press(from);
    for (let i = 0; i < 4; i++) {
      await game.slide(from, to);
      await game.slide(to, from);
    }
    await game.lift(from);
  };

export const away = (i: number) => [drag(`drag${i}`, { x: 690, y: 700 }), wait(0.6)];

export const solved = () => game.log.events.includes('game_success1');

const shoot: Move = async () => {
  for (let shots = 0; shots < 60 && !solved(); shots++) {
    const enemy = game.find('sky').children.find(({ y }) => y < 400);
    if (enemy) await game.tap(enemy);
    await game.run(0.2);
  }
};

export const write = (words: string) => [type('editBox', words), tap('okBtn')];

/** Holds a button until `there` returns true for the ball. */
const steer =
  (button: string, there: (ball: Node) => boolean): Move =>
  async () => {
    await game.press(button);
    await game.until(() => there(game.find('ball')), 15);
    await game.lift(button);
  };

export default {
  100: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
  101: { wrong: [enterCount(10)], right: [enterCount(0)] },
  102: { wrong: [tap('left2')], right: [enterCount(15)] },
  103: { wrong: [enterCount(12)], right: [enterCount(9)] },
  104: { wrong: [tap('img')], right: [enterCount(10)] },
  105: { wrong: [enterCount(25)], right: [enterCount(0)] },
  106: [rub('3Node')],
  107: { wrong: [tap('gril'), drag('money', { x: 375, y: 720 })], right: [drag('money', 'eye')] },
  108: { wrong: [tap('snail')], right: [enterCount(5)] },
  109: { wrong: [tap('num4')], right: [tap('num9')] },
  110: { wrong: write('偷乐'), right: write('偷笑') },
  111: { wrong: write('末'), right: write(' 平 ') },
  112: { wrong: write('２７８４'), right: write(' 2784 ') },
  113: { right: [tap('btn1', 'btn4')], alsoSolvedBy: 'btn4' },
  114: {
    wrong: [tap('btn2', 'btn4', 'btn5', 'btn9', 'okBtn')],
    right: [tap('btn14', 'btn2', 'btn4', 'btn9', 'okBtn')],
  },
  115: { wrong: [tap('btn1'), wait(2.5), tap('btn3'), wait(2)], right: [pinch(['btn1', 'btn1'], ['btn2', 'btn2'])] },
  116: { right: [drag('angel', 'girl'), expectUnsolved, drag('angel', { x: 250, y: 985 })], alsoSolvedBy: 'you' },
  117: [
    drag('bottle', offsetFrom('bottleShape', 30, 0)),
    wait(0.5),
    drag('snail', 'bottleCap'),
    expectUnsolved,
    wait(0.5),
    drag('snail', 'snailshape'),
    drag('bottleCap', 'bottleCapShape'),
  ],
  118: {
    // Drops the word into the wrong sentence.
    wrong: [drag('drag', at(115, 290)), tap('startBtn'), wait(3.2)],
    right: [drag('drag', 'gap'), tap('startBtn')],
  },
  119: [touchFor('girl1', 0.8), expectUnsolved, touchFor('girl1', 1.1), tap('copy')],
  120: {
    wrong: [steer('btn2', ({ x }) => x > -200), steer('btn4', ({ x }) => x < -235)],
    right: [steer('btn3', ({ y }) => y > 308), steer('btn2', ({ x }) => x > 238), steer('btn4', ({ y }) => y < 215)],
  },
  121: { wrong: [enterNumber(420)], right: [enterNumber(42)] },
  122: { wrong: [enterCount(26)], right: [enterCount(0)] },
  123: { wrong: [enterCount(10)], right: [enterCount(11)] },
  124: { wrong: [enterCount(20)], right: [enterCount(5)] },
  125: { wrong: [enterCount(2)], right: [enterCount(1)] },
  126: { wrong: [enterCount(3)], right: [enterCount(2)] },
  127: { wrong: [tap('img')], right: [enterCount(28)] },
  128: { wrong: [tap('tray'), enterNumber(985)], right: [enterNumber(909)] },
  129: { wrong: [enterNumber(909)], right: [enterNumber(51181)] },
  130: { wrong: [tap('snail')], right: [enterCount(3)] },
  131: { wrong: [tap('click')], right: [enterCount(11)] },
  132: { wrong: [enterCount(9)], right: [enterCount(7)] },
  133: { wrong: [enterCount(11)], right: [enterCount(20)] },
  134: { wrong: [enterCount(0)], right: [tap('New Node')] },
  135: { wrong: [enterCount(6)], right: [drag('key5', { x: 375, y: 600 }), enterCount(9)] },
  136: { wrong: [tap('btn1')], right: [tap('btn9')] },
  137: { wrong: [tap('num1')], right: [tap('num9')] },
  138: { wrong: [tap('img')], right: [tap('num9')] },
  139: { wrong: [tap('num3')], right: [tap('num2')] },
  140: { wrong: [tap('num1')], right: [tap('num7')] },
  141: { wrong: [tap('num1')], right: [tap('num6')] },
  142: { wrong: [tap('num8')], right: [tap('num7')] },
  143: { wrong: [tap('num1')], right: [tap('num5')] },
  144: { wrong: [tap('num8')], right: [tap('num3')] },
  145: { wrong: [tap('num8')], right: [tap('num7')] },
  146: { wrong: [tap('box1'), wait(1), tap('box3')], right: [tap('box2')] },
  147: { wrong: [tap('img1')], right: [tap('img2')] },
  148: { wrong: write('羊桃'), right: write('杨桃') },
  149: { wrong: [tap('img1'), wait(1), ...write('真像大白')], right: write('真相大白') },
  150: { wrong: [tap('apple', 'carrot', 'okBtn')], right: [tap('cherry', 'apple', 'apple', 'watermelon', 'okBtn')] },
  151: {
    wrong: [tap('color6', 'color5', 'color4', 'color3', 'color1', 'color2', 'okBtn')],
    right: [tap('color4', 'color6', 'color5', 'color2', 'color3', 'color1', 'okBtn')],
  },
  152: { wrong: [tap('money1')], right: [touchTogether('money1', 'money2')] },
  153: { wrong: [tap('btn2')], right: [touchTogether('btn1', 'btn2')] },
  154: { wrong: [tap('poker'), makeGesture('ADOWN', 0.5), makeGesture('ADOWN', 0.5)], right: [makeGesture('ADOWN')] },
  155: [
    drag('picture1', 'picture3'),
    drag('picture4', { x: 600, y: 350 }),
    expectUnsolved,
    drag('picture4', 'picture3'),
  ],
  156: { wrong: [tap('all')], right: [press('all'), makeGesture('SIDE_LIE_TOWARD_RIGHT')] },
  157: { wrong: [tap('btn2')], right: [tap('btn1')] },
  158: { wrong: crash, right: [drag('cloud2', 'cloud1'), wait(2.3), tap('btn')] },
  159: { wrong: crash, right: [tap('stone', 'stone', 'stone', 'stone', 'btn')], timeLimit: 10 },
  160: { wrong: crash, right: [pull('drag', 0, 120), wait(1.4), tap('btn')], timeLimit: 10 },
  161: { wrong: crash, right: [tap('btn'), touchFor('stone', 7)], timeLimit: 10 },
  162: { wrong: crash, right: [pull('car', 0, 250), drag('car', offsetFrom('guidepost', 0, 120))] },
  163: { wrong: [...drop, ...drop, ...drop, ...crash], right: [...drop, tap('btn')], timeLimit: 10 },
  164: { wrong: crash, right: [tap('cloud'), wait(2.2), tap('btn')], timeLimit: 10 },
  165: {
    wrong: [tap(...Array(23).fill('addBtn')), drag('okBtn', { x: 495, y: 190 })],
    right: [tap('addBtn', 'addBtn'), drag('okBtn', { x: 640, y: 267 })],
  },
  166: { wrong: [tap('img'), wait(0.7), tap('okBtn')], right: [tapPlus(22)] },
  167: { wrong: [tapPlus(8)], right: [tapPlus(3)] },
  168: { wrong: [tap(at(-200, -60))], right: [tap('okBtn')] },
  169: { wrong: [tap('num1', 'img')], right: [tap('num5')] },
  170: { wrong: [tap('btn1')], right: [pull('girl', 0, -250)] },
  171: { wrong: [tap('boy2')], right: [pinch(['btn1', { x: 600, y: 467 }], ['btn2', { x: 150, y: 467 }])] },
  172: {
    wrong: [tap('brush')],
    right: [wipe('dirty1', { x: 500, y: 967 }), wipe('dirty2', { x: 415, y: 800 })],
  },
  173: {
    wrong: [tap('btn3'), wait(0.7), touchTogether('btn1', 'btn2')],
    right: [touchTogether('btn1', 'btn2', 'btn3')],
  },
  174: { wrong: [tap('node2')], right: [makeGesture('FRONT', 1.2)] },
  175: [
    drag('ciruleo', { x: 650, y: 200 }),
    wait(0.5),
    expectUnsolved,
    drag('ciruleo', 'btn4'),
    wait(0.4),
    touchTogether('btn3'),
  ],
  176: {
    wrong: crash,
    right: [pinch(['btn1', { x: 280, y: 317 }], ['btn2', { x: 620, y: 317 }]), wait(1), tap('btn')],
    timeLimit: 10,
  },
  177: { wrong: [wait(4), tap('btn2'), wait(2.5)], right: [touchTogether('btn1', 'btn2', 'btn3')] },
  178: [tap('line1'), wait(2.1), drag('drag', { x: 375, y: 780 }), expectUnsolved, tap('btn')],
  179: [expectUnsolved, tap('btn1', 'btn2')],
  180: [expectUnsolved, tap('btn1', 'btn2')],
  181: { wrong: [tap('berry')], right: [tapPlus(19)] },
  182: { wrong: [tap('text6')], right: [tapPlus(6)] },
  183: { wrong: [tap('okBtn')], right: [tapPlus(24)] },
  184: { wrong: [tap('img1')], right: [tapPlus(9)] },
  185: { wrong: [tap('img3')], right: [type('editBox', '　威\n'), tap('okBtn')] },
  186: { wrong: [type('editBox', '威'), tap('okBtn')], right: [type('editBox', '呈'), tap('okBtn')] },
  187: { wrong: [tap('num1')], right: [tap('num4')] },
  188: [drag('drag', { x: 360, y: 720 }), wait(0.2), expectUnsolved, drag('drag', { x: 700, y: 800 })],
  189: { wrong: [tap('img2')], right: [tap('img1')], alsoSolvedBy: 'img1-1' },
  190: {
    wrong: [tap('tv')],
    right: [...away(2), expectUnsolved, ...away(1), ...away(2), ...away(3), ...away(4), tap('control')],
  },
  191: [
    drag('swan1', offsetFrom('swan2', 140, 0)),
    wait(4),
    expectUnsolved,
    drag('swan1', offsetFrom('swan2', -140, 10)),
  ],
  192: [tap('clickArea', 'clickArea', 'man')],
  193: { wrong: [tap('clickArea')], right: [posture('HANDSTAND'), tap('clickArea')] },
  195: [shoot],
  196: { wrong: [tap('wire')], right: [drag('rice', 'cooker')] },
  197: { wrong: [tap('man1')], right: [tap('ringhtBtn')] },
  198: { wrong: [tap('btn1')], right: [drag('water', { x: 680, y: 1000 })] },
} satisfies Proofs;
