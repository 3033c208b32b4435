/*
 * Plays levels numbered from 15 to 149 with scripted moves and checks which answers win. Helpers
 * turn an answer into taps, typing or a held button, and the table passed to prove gives the moves
 * for each level. The tests after it cover what the table leaves open: how long a level takes to
 * end, what a wrong answer leaves behind, and how levels work with saved data, shares and the star
 * popup.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { bus } from '../../src/engine/events.ts';
import { game } from '../../src/engine/headless.ts';
import { Label } from '../../src/engine/label.ts';
import { Node } from '../../src/engine/node.ts';
import { scenes } from '../../src/engine/scenes.ts';
import { storage } from '../../src/engine/storage.ts';
import type { TouchEvent } from '../../src/engine/touch.ts';
import { host } from '../../src/levels/forms/host.ts';
import { fw } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { initLocalStorageData } from '../../src/script/startup/xgf_hvq_StartUp_DataIniter.ts';
import { velto_kfw_ios_start } from '../../src/script/ui/panel/velto_kfw_ios_start.ts';
import { common } from '../../src/script/velto_kfw_Common.ts';
import { by, drag, hold, type Move, pinch, place, prove, rub, tap, type, unsolved, wait } from './prove.ts';

// The saved data has to exist before a level is placed; the test about the first visit reads its
// keyCount from here.
beforeAll(() => {
  fw.lsd = initLocalStorageData();
  vi.spyOn(host, 'invite').mockImplementation((shared) => shared());
});

/** Types a number on the keypad and presses OK. */
const enter = (number: number) => tap('clearBtn', ...[...String(number)].map((digit) => `numBtn${digit}`), 'okBtn');

/**
 * Gives a list of two moves, so it stands in the table without brackets, unlike enter and count,
 * which give a single move. The blanks typed around the answers to 111 and 112 must not make them
 * wrong.
 */
const write = (words: string) => [type('editBox', words), tap('okBtn')];

/** Holds a button until the ball is there. */
const steer =
  (button: string, there: (ball: Node) => boolean): Move =>
  async () => {
    await game.press(button);
    // The button stays down until the ball, looked up anew at each check, is where it should be.
    // Level 120 is won in three such legs: y above 308, then x above 238, then y below 212.
    await game.until(() => there(game.find('ball')), 15);
    await game.lift(button);
  };

/** Keeps a finger on a thing. */
const rest =
  (name: string, seconds: number): Move =>
  async () => {
    await game.press(name);
    await game.run(seconds);
    await game.lift(name);
  };

/** The car drives into the stone, and stands at its start again. */
const crash = [tap('btn'), wait(4)];

/** Sets a counter and presses OK. */
const count = (number: number) => tap('clearBtn', ...Array(number).fill('addBtn'), 'okBtn');

// Both number helpers clear first, so an earlier entry does not count: enter(42) taps clearBtn,
// numBtn4, numBtn2 and okBtn, and count(0) just clearBtn and okBtn. In 115 each finger of the
// pinch starts and ends on the same button, so two buttons are pressed at once and nothing is
// dragged.
prove({
  15: {
    wrong: [tap('apple1')],
    right: [1, 2, 3, 4, 5, 6].map((i) => drag(`apple${i}`, { x: 100 * i, y: 1080 })).concat(tap('apple7')),
  },
  17: { wrong: [tap('btn2'), tap('btn1')], right: [drag('btn2', { x: 185, y: 749 })] },
  34: [drag('road', { x: 60, y: 600 })],
  38: [drag('computer', { x: 375, y: 400 }), tap('btn1')],
  39: { wrong: crash, right: [drag('car', by('car', -40, 0))], within: 12 },
  60: { wrong: crash, right: [tap('btn'), wait(1), hold('THROW')] },
  61: [tap('btn1', 'btn2', 'btn3', 'btn4', 'btn5', 'btn6')],
  75: { wrong: [tap('num6'), tap('num1')], right: [drag('num6', { x: 375, y: 330 }), tap('num7')] },
  79: { wrong: [tap('inviteBtn', 'cake')], right: [hold('ADOWN')] },
  89: { wrong: crash, right: [drag('guidepost', by('car', 60, 0))] },
  100: { wrong: [tap('btn1')], right: [tap('ringhtBtn')] },
  101: { wrong: [count(10)], right: [count(0)] },
  102: { wrong: [tap('left2')], right: [tap('right0'), count(15)] },
  103: { wrong: [count(12)], right: [count(9)] },
  104: { wrong: [tap('img')], right: [count(10)] },
  105: { wrong: [count(25)], right: [count(0)] },
  106: [rub('3Node')],
  107: { wrong: [tap('gril'), drag('money', { x: 375, y: 720 })], right: [drag('money', 'eye')] },
  108: { wrong: [tap('snail')], right: [count(5)] },
  109: { wrong: [tap('board')], right: [tap('num9')] },
  110: { wrong: write('偷瓜'), right: write('偷笑') },
  111: { wrong: write('平平'), right: write(' 平 ') },
  112: { wrong: write('2783'), right: write(' 2784 ') },
  113: [tap('btn1', 'btn4')],
  114: {
    wrong: [tap('btn2', 'btn4', 'btn5', 'btn9', 'okBtn')],
    right: [tap('btn14', 'btn2', 'btn4', 'btn9', 'okBtn')],
  },
  115: { wrong: [tap('btn1'), wait(2.5), tap('btn3'), wait(2)], right: [pinch(['btn1', 'btn1'], ['btn2', 'btn2'])] },
  116: [drag('angel', { x: 250, y: 985 })],
  117: [
    drag('bottle', by('bottleShape', 30, 0)),
    wait(0.5),
    drag('snail', 'bottleCap'),
    unsolved,
    wait(0.5),
    drag('snail', 'snailshape'),
    drag('bottleCap', 'bottleCapShape'),
  ],
  118: { wrong: [tap('startBtn'), wait(3.2)], right: [drag('drag', 'gap'), tap('startBtn')] },
  119: [rest('girl1', 0.8), unsolved, rest('girl1', 1.1), tap('copy')],
  120: {
    wrong: [steer('btn2', ({ x }) => x > -200), steer('btn4', ({ x }) => x < -235)],
    right: [steer('btn3', ({ y }) => y > 308), steer('btn2', ({ x }) => x > 238), steer('btn4', ({ y }) => y < 212)],
  },
  121: { wrong: [enter(420)], right: [enter(42)] },
  122: { wrong: [count(26)], right: [count(0)] },
  123: { wrong: [count(10)], right: [count(11)] },
  124: { wrong: [count(20)], right: [count(5)] },
  125: { wrong: [count(2)], right: [count(1)] },
  126: { wrong: [count(3)], right: [count(2)] },
  127: { wrong: [tap('img')], right: [count(28)] },
  128: { wrong: [tap('tray')], right: [enter(909)] },
  129: { wrong: [enter(909)], right: [enter(51181)] },
  130: { wrong: [tap('snail')], right: [count(3)] },
  131: { wrong: [tap('click')], right: [count(11)] },
  132: { wrong: [count(9)], right: [count(7)] },
  133: { wrong: [count(11)], right: [count(20)] },
  134: { wrong: [count(0)], right: [tap('New Node')] },
  135: { wrong: [count(6)], right: [drag('key5', { x: 375, y: 600 }), count(9)] },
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
  148: { wrong: write('桃子'), right: write('杨桃') },
  149: { wrong: [tap('img1')], right: write('真相大白') },
});

// What a level shows after the answer takes its time.
test.each([
  [108, count(5), 2.4],
  [132, count(7), 2.7],
  [134, tap('New Node'), 3.5],
  [135, count(9), 3.6],
  [128, enter(909), 3.5],
  [129, enter(51181), 2.4],
])('level %i ends in its time', async (id, solve, seconds) => {
  await place(id);
  await solve();
  // Checks both sides of the stated time. For level 108 with 2.4 seconds, the end must not have
  // come at 2.25 but must be there at 2.5.
  await game.run(seconds - 0.15);
  expect(game.log.events).not.toContain('game_success2');
  await game.run(0.25);
  expect(game.log.events).toContain('game_success2');
});

test('the answer counts while the cross of a decoy is shown', async () => {
  await place(134);
  await game.tap('New Node');
  await game.run(0.8);
  // The decoy is tapped 0.8 seconds after the answer, while the level is still on its way to its
  // end. That end must come all the same, within 3.8 seconds of the answer.
  await game.tap('click');
  await game.run(3);
  expect(game.log.events).toContain('game_success2');
});

test('a first visit brings a key, the next one none', async () => {
  // Without this stored mark the first place counts as a first visit. The level is placed twice
  // but the count may rise by one only, so a key given on both visits would fail here.
  storage.remove('velto_kfw_givenKey');
  const { keyCount } = fw.lsd;
  const before = keyCount.value;
  await place(61);
  await place(61);
  expect(keyCount.value).toBe(before + 1);
});

test('a share that the host tells of brings out the tip for a while', async () => {
  await place(79);
  const tip = game.find('tip');
  // The event alone must bring out the tip, as no button is tapped. It is still fully visible
  // after 2.4 seconds and gone by 3.2.
  bus.emit('share1');
  await game.run(2.4);
  expect(tip).toMatchObject({ active: true, opacity: 255 });
  await game.run(0.8);
  expect(tip.active).toBe(false);
});

test('the sum makes the number of the level, and the answer lies over it', async () => {
  // Inside this test host is a node of its own, not the imported module. It carries the title that
  // the level finds, and the tap at (385, 1267) is aimed at it: the title's position (10, 600)
  // shifted by (375, 667).
  const host = new Node('Canvas');
  const title = host.addChild(new Node('levelTitle'));
  title.position = { x: 10, y: 600 };
  title.addComponent(Label, (label) => {
    label.look = { text: '100' };
  });
  await place(100, host);
  await game.tap({ x: 385, y: 1267 });
  await game.run(0.4);
  expect(game.find('sum').get(Label)?.string).toBe('66 + 34 = 100');
  expect(game.log.events).toContain('game_success1');
});

test('a wrong answer holds nothing up where sticks are moved', async () => {
  await place(128);
  // Three wrong answers in a row, 1, then 12, then the tray, each give one quake. The digits stay
  // after a wrong OK, so the 2 joins the 1 and the count reads 12.
  await tap('numBtn1', 'okBtn', 'numBtn2', 'okBtn', 'tray')();
  await game.run(1);
  expect(game.find('count').get(Label)?.string).toBe('12');
  expect(game.log.events.filter((name) => name === 'game_quake')).toHaveLength(3);
});

test('stars given in the popup end the level that asked for them', async () => {
  await place(113);
  // The holder must be in the scene before btn5 is tapped, because the popup is looked up under it
  // afterwards. There the number of stars is chosen first and then sent, and that wins the level
  // in place of the btn4 used in the table.
  const shopNode = scenes.world.addChild(new Node('holder'));
  common.gameScene = { shopNode } as unknown as typeof common.gameScene;
  await tap('btn1')();
  await game.run(0.4);
  await tap('btn5')();
  await game.run(0.6);
  shopNode.gather(velto_kfw_ios_start)[0].onStar({} as TouchEvent, '5');
  shopNode.gather(velto_kfw_ios_start)[0].onSendBtn();
  await game.run(0.1);
  expect(game.log.events).toContain('game_success1');
  common.gameScene = null;
});
