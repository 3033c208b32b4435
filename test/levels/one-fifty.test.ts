/*
 * Plays levels numbered from 152 to 195 in the headless engine and checks when they are won, lost
 * or begun anew. Small factories build moves, async functions that do nothing until they are
 * called, and the tables passed to prove list these per level. The single tests further down place
 * a level, run moves, let game time pass with game.run and then read the logs or the node tree, so
 * a check speaks for the moment reached by the runs before it.
 */
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { motion } from '../../src/engine/motion.ts';
import { host } from '../../src/levels/forms/host.ts';
import { fw } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { by, drag, hold, type Move, pinch, place, prove, tap, type, unsolved, wait } from './prove.ts';

// A callback handed to host.invite runs at once, so no test waits for a share dialog or an answer
// from outside.
beforeAll(() => {
  vi.spyOn(host, 'invite').mockImplementation((shared) => shared());
});

/** Holds a thing while time passes. */
const rest =
  (name: string, seconds: number): Move =>
  async () => {
    // Finger 7 is neither the 8 of press nor one of the low ids that together counts up from 0, so
    // these touches can overlap without sharing a finger. The lift must name the same id.
    await game.press(name, 7);
    await game.run(seconds);
    await game.lift(name, 7);
  };
/**
 * Leaves finger 8 down, with no lift. Level 156 needs this: the touch on all goes on while the
 * next move turns the phone on its side.
 */
const press =
  (name: string): Move =>
  () =>
    game.press(name, 8);
const upsideDown: Move = async () => motion.report('HANDSTAND');
const crash = [tap('btn'), wait(6)];
const drop = [drag('stone', { x: 452, y: 760 }), wait(0.5)];

// Order and waiting time are part of the answers: 158 waits 2.3 seconds before btn, while 161 taps
// btn first and then holds the stone for 7. The failing variants further down alter these same
// sequences, so a changed number here may need its counterpart changed there.
prove({
  158: { wrong: crash, right: [drag('cloud2', 'cloud1'), wait(2.3), tap('btn')] },
  159: { wrong: crash, right: [tap('stone', 'stone', 'stone', 'stone', 'btn')], within: 10 },
  160: { wrong: crash, right: [drag('drag', by('drag', 0, 120)), wait(1.4), tap('btn')], within: 10 },
  161: { wrong: crash, right: [tap('btn'), rest('stone', 7)], within: 10 },
  162: { wrong: crash, right: [drag('car', { x: 380, y: 800 }), drag('car', 'guidepost')] },
  163: { wrong: [...drop, ...drop, ...drop, ...crash], right: [...drop, tap('btn')], within: 10 },
  164: { wrong: crash, right: [tap('cloud'), wait(2.2), tap('btn')], within: 10 },
  176: {
    wrong: crash,
    right: [pinch(['btn1', { x: 280, y: 317 }], ['btn2', { x: 620, y: 317 }]), wait(1), tap('btn')],
    within: 10,
  },
});

/**
 * Adds to the number already shown, as it presses no clearBtn: count(3) taps addBtn three times
 * and then okBtn, all in one move.
 */
const count = (n: number) => tap(...Array(n).fill('addBtn'), 'okBtn');

prove({
  154: { wrong: [tap('poker'), hold('ADOWN', 0.5), hold('ADOWN', 0.5)], right: [hold('ADOWN')] },
  156: { wrong: [tap('all')], right: [press('all'), hold('SIDE_LIE_TOWARD_RIGHT')] },
  165: { wrong: [count(23)], right: [drag('okBtn', { x: 495, y: 190 }), wait(0.7), count(2)] },
  166: { wrong: [tap('img'), wait(0.7), tap('okBtn')], right: [count(22)] },
  167: { wrong: [count(8)], right: [count(3)] },
  168: { wrong: [tap('img')], right: [tap('clearBtn', 'okBtn')] },
  174: { wrong: [tap('node2')], right: [hold('FRONT', 1.2)] },
  181: { wrong: [tap('berry')], right: [count(19)] },
  182: { wrong: [tap('text6')], right: [count(6)] },
  183: { wrong: [tap('okBtn')], right: [count(24)] },
  184: { wrong: [tap('img1')], right: [count(9)] },
  185: { wrong: [tap('img3')], right: [type('editBox', '　威\n'), tap('okBtn')] },
  186: { wrong: [type('editBox', '威'), tap('okBtn')], right: [type('editBox', '呈'), tap('okBtn')] },
  193: { wrong: [tap('clickArea')], right: [upsideDown, tap('clickArea')] },
});

/** A finger on each of some things for a moment. */
const together =
  (...names: string[]): Move =>
  async () => {
    // The index serves as finger id, so three names mean fingers 0, 1 and 2. With press and lift
    // in one loop the touches would never overlap, and levels such as 173 tell the two apart.
    for (const [id, name] of names.entries()) await game.press(name, id);
    await game.run(0.2);
    for (const [id, name] of names.entries()) await game.lift(name, id);
  };
/** Strokes to and fro between two places. */
const wipe =
  (name: string, to: { x: number; y: number }): Move =>
  async () => {
    const from = game.at(name);
    await game.press(from);
    // Four rounds out and back make eight strokes and end where they began, which is why the lift
    // is at from.
    for (let i = 0; i < 4; i++) {
      await game.slide(from, to);
      await game.slide(to, from);
    }
    await game.lift(from);
  };

prove({
  152: { wrong: [tap('money1')], right: [together('money1', 'money2')] },
  153: { wrong: [tap('btn2')], right: [together('btn1', 'btn2')] },
  170: { wrong: [tap('btn1')], right: [drag('girl', by('girl', 0, 190))] },
  171: { wrong: [tap('boy2')], right: [pinch(['btn1', { x: 600, y: 467 }], ['btn2', { x: 150, y: 467 }])] },
  172: {
    wrong: [tap('brush')],
    right: [wipe('dirty1', { x: 500, y: 967 }), wipe('dirty2', { x: 415, y: 800 })],
  },
  173: { wrong: [tap('btn3'), wait(0.7), together('btn1', 'btn2')], right: [together('btn1', 'btn2', 'btn3')] },
  177: { wrong: [wait(4), tap('btn2'), wait(2.5)], right: [together('btn1', 'btn2', 'btn3')] },
  178: [tap('line1'), wait(2.1), drag('drag', { x: 375, y: 780 }), unsolved, tap('btn')],
  179: [unsolved, tap('btn1', 'btn2')],
  180: [unsolved, tap('btn1', 'btn2')],
  188: [drag('drag', { x: 360, y: 720 }), wait(0.2), unsolved, drag('drag', { x: 700, y: 800 })],
});

/** Pokes planes out of the sky. */
const shoot: Move = async () => {
  // Ends after 60 rounds of 0.2 seconds, 12 seconds in all, even if the level is never won. solved
  // is declared further down; that works because it is read only when the move runs, after the
  // module has been set up.
  for (let shots = 0; shots < 60 && !solved(); shots++) {
    const enemy = game.find('sky').children.find(({ y }) => y < 400);
    if (enemy) await game.tap(enemy);
    await game.run(0.2);
  }
};
const away = (i: number) => [drag(`drag${i}`, { x: 690, y: 700 }), wait(0.6)];

prove({
  155: [drag('picture1', 'picture3'), drag('picture4', { x: 600, y: 350 }), unsolved, drag('picture4', 'picture3')],
  157: { wrong: [tap('p6')], right: [tap('btn1')] },
  175: [drag('ciruleo', { x: 650, y: 200 }), wait(0.5), unsolved, drag('ciruleo', 'btn4'), wait(0.4), together('btn3')],
  190: {
    wrong: [tap('tv')],
    right: [...away(2), unsolved, ...away(1), ...away(2), ...away(3), ...away(4), tap('control')],
  },
  191: [drag('swan1', by('swan2', 140, 0)), wait(4), unsolved, drag('swan1', by('swan2', -140, 10))],
  192: [tap('clickArea', 'clickArea', 'man')],
  195: [shoot],
});

const solved = () => game.log.events.includes('game_success1');

// These rows vary winning sequences from the tables: 0.5 seconds after the clouds meet instead of
// 2.3, a hold of 3 seconds instead of 7, a drop from y 600 instead of 760, the cloud after the car
// instead of before it, two drags in turn instead of a pinch.
test.each<[string, number, Move[]]>([
  ["a car doesn't start under the lightning", 158, [drag('cloud2', 'cloud1'), wait(0.5), tap('btn')]],
  ["a stone in a car's way is let go too early", 161, [tap('btn'), rest('stone', 3)]],
  [
    'a stone is dropped from too low',
    163,
    Array(4)
      .fill(drag('stone', { x: 452, y: 600 }))
      .concat(tap('btn')),
  ],
  ['a cloud rains no more once the car has moved', 164, [tap('btn'), wait(0.3), tap('cloud')]],
  ['one finger splits no floor', 176, [drag('btn1', { x: 250, y: 317 }), drag('btn2', { x: 650, y: 317 }), tap('btn')]],
])('%s', async (_, id, moves) => {
  await place(id);
  for (const move of moves) await move();
  await game.run(12);
  expect(solved()).toBe(false);
});

test('a car that hits the stone can start again after 1.7 s', async () => {
  const level = await place(161);
  await game.tap('btn');
  // The clock starts at the smash, not at the tap. After 1.6 seconds btn is still off, and 0.2
  // later, at 1.8, it is on, which encloses the 1.7.
  await game.until(() => game.log.sounds.includes('velto_kfw_smash'));
  await game.run(1.6);
  expect(level.seek('btn')?.active).toBe(false);
  await game.run(0.2);
  expect(level.seek('btn')?.active).toBe(true);
  expect(level.seek('car')?.x).toBe(level.seek('start')?.x);
});

test('a phone that lies on the table anyway leaves time to read, and is heard once it was lifted', async () => {
  await place(174);
  await game.hold('FRONT', 3);
  expect(solved()).toBe(false);
  await game.run(0.6);
  await game.hold('FRONT', 1.2);
  expect(solved()).toBe(true);

  await place(174);
  await game.hold('FRONT', 6.5);
  expect(solved()).toBe(true);
});

test('a floor split under a driving car keeps it waiting, not crashing', async () => {
  await place(176);
  await game.tap('btn');
  await game.run(0.5);
  await game.pinch(['btn1', { x: 280, y: 317 }], ['btn2', { x: 620, y: 317 }]);
  await game.until(solved);
  expect(game.log.sounds).not.toContain('velto_kfw_error');
});

test('an envelope that slid away starts the level anew once the phone is upright', async () => {
  await place(156);
  await game.hold('SIDE_LIE_TOWARD_RIGHT', 0.05);
  await game.run(1);
  expect(game.log.events).toEqual([]);
  await game.hold('SIDE_LIE_TOWARD_RIGHT', 2);
  await game.run(0.1);
  expect(game.log.events).toEqual(['game_quake', 'game_initLevel']);
});

test('a share solves nothing; the friend who comes is told of', async () => {
  const level = await place(153);
  await game.tap('shareBtn');
  await game.run(1);
  expect(level.seek('tip')).toMatchObject({ active: true, opacity: 255 });
  expect(solved()).toBe(false);
});

test('where games open each other, the recommended one is asked for, also when none is known', async () => {
  const jumpApp = vi.fn();
  fw.sdk = { jumpApp } as unknown as typeof fw.sdk;
  fw.pf = fw.Platform.WECHAT_GAME;
  // fw is shared by the tests here, so both fields are cleared when this one ends, also if an
  // expectation fails. Otherwise the platform would carry over into later tests.
  onTestFinished(() => {
    Object.assign(fw, { pf: undefined, sdk: undefined });
  });
  await place(180);
  await game.tap('btn1');
  expect(jumpApp.mock.calls).toEqual([['', '', '']]);
});

test('cups that are still moving are neither lifted nor held', async () => {
  const level = await place(177);
  await game.run(7);
  await together('btn1', 'btn2', 'btn3')();
  await game.run(1);
  expect(solved()).toBe(false);
  expect(level.seek('btn1')).toMatchObject({ x: -225, y: 29, rotation: 0 });
  expect(level.seek('btn2')).toMatchObject({ x: 10, y: 29, rotation: 0 });
});

test.each<[string, string[], string]>([
  ['one end of an open line', ['btn1'], 'x4'],
  ['the other end', ['btn4'], 'x1'],
  ['a cell between', ['btn2'], 'x1'],
])('a fair move on %s loses, also after the hint', async (_, cells, cross) => {
  const level = await place(175);
  // A minute without a move brings the hint first, which puts game_tip3 in the log. After the
  // losing move only the cross has appeared at 1.4 seconds; by 2.4 the level has quaked and begun
  // anew.
  await game.run(61);
  await tap(...cells)();
  await game.run(1.4);
  expect(level.seek(cross)?.active).toBe(true);
  expect(game.log.events).toEqual(['game_tip3']);
  await game.run(1);
  expect(game.log.events).toEqual(['game_tip3', 'game_quake', 'game_initLevel']);
});

test.each<[string, number, Move[]]>([
  ['a ball that is thrown too early', 192, [tap('clickArea', 'man'), wait(2.5)]],
  ['a plane that is hit', 195, [wait(15)]],
])('%s begins the level anew', async (_, id, moves) => {
  await place(id);
  for (const move of moves) await move();
  expect(game.log.events.filter((name) => name.startsWith('game_'))).toEqual(['game_quake', 'game_initLevel']);
});
