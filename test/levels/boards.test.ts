import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { by, drag, hold, type Move, pinch, place, prove, rub, tap, wait } from './prove.ts';

const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const side = { x: 130, y: 900 };
const strip = (name: string, x: number, y = 0) => drag(name, by(name, x, y));
const pairs = ['card1', 'card6', 'card2', 'card7', 'card3', 'card9', 'card4', 'card8'];
const spread =
  (name: string, from: number, to: number, y = 0): Move =>
  () =>
    pinch([by(name, -from, y)(), by(name, -to, y)()], [by(name, from, y)(), by(name, to, y)()])();
/** Fingers that stay down while something else is done. */
const holding =
  (held: string[], then: Move): Move =>
  async () => {
    for (const [i, name] of held.entries()) await game.press(name, i + 1);
    await then();
    for (const [i, name] of held.entries()) await game.lift(name, i + 1);
  };
const nothing: Move = async () => {};

prove({
  700: [strip('item6', 110), drag('item1', 'item11')],
  701: {
    // What was found stays found.
    wrong: [tap(pairs[0], pairs[1]), wait(1), tap('card2', 'card3'), wait(1.2)],
    right: [...pairs.slice(2).flatMap((card) => [tap(card), wait(0.6)]), strip('card5', 120)],
  },
  702: [
    drag('item1', 'item8'),
    drag('item1', 'item6'),
    drag('item2', 'item7'),
    drag('item3', 'item8'),
    drag('item4', 'item9'),
    drag('item5', 'item10'),
  ],
  709: { wrong: [count(1)], right: [rub('pencil', 4, 200), count(9)] },
  710: { wrong: [count(3)], right: [tap('jar', 'jar', 'jar'), count(8)] },
  711: { wrong: [count(1)], right: [tap('zoomBtn'), wait(0.5), tap('zoomBtn'), count(9)] },
  712: { wrong: [count(8)], right: [hold('SHAKE'), count(7)] },
  717: { wrong: [drag('banana', 'lights')], right: [strip('monkey', 90)] },
  718: { wrong: [tap(...Array(9).fill('drum'), 'okBtn')], right: [tap(...Array(10).fill('drum'), 'okBtn')] },
  719: {
    wrong: [tap('item5', 'item4', 'item3', 'item2', 'item1', 'okBtn')],
    right: [tap('item1', 'item2', 'item3', 'item4', 'item5', 'okBtn')],
  },
  720: {
    wrong: [tap('item1', 'item2', 'item3', 'okBtn')],
    right: [tap('item4', 'item2', 'item3', 'item1', 'okBtn')],
  },
  721: {
    wrong: [tap('item1', 'item2', 'item3', 'item6', 'okBtn')],
    right: [tap('item4', 'item2', 'item3', 'item1', 'okBtn')],
  },
  722: { wrong: [tap('finger3', 'okBtn')], right: [strip('robot', 120), tap('finger3', 'okBtn')] },
  723: { wrong: [tap('item1')], right: [strip('moon', 330)] },
  724: { wrong: [tap('cat')], right: [drag('cat', side), tap('cushion')] },
  726: { wrong: [drag('red', 'pink'), tap('blue')], right: [drag('blue', 'yellow')] },
  727: { wrong: [tap('topHat2')], right: [strip('topHat1', 0, 200)] },
  728: [drag('carrot', side), spread('cloud', 20, 90)],
  729: { wrong: [drag('bouquet', 'envelope')], right: [drag('swan1', 'swan2')] },
  730: { wrong: [drag('bucket', 'rice')], right: [drag('cloud1', 'rice'), drag('cloud2', 'rice')] },
  732: { wrong: [drag('corn', 'egg')], right: [spread('basket', 200, 60), wait(0.5), drag('hen', 'egg')] },
  734: { wrong: [tap('item2')], right: [spread('item9', 60, 200, -320), wait(0.5), strip('item7', 200), tap('item1')] },
  735: { wrong: [tap('ninja')], right: [rub('ninja', 16), wait(0.3), tap('ring')] },
  736: [drag('paperclip', 'gap'), wait(0.3), drag('pencil', 'gap')],
  737: {
    wrong: [strip('item1', 60), strip('item2', 60)],
    right: [drag('item3', 'item5'), drag('item1', 'item8')],
  },
  738: { wrong: [drag('2-top', 'place')], right: [drag('piece', 'place')] },
  739: {
    wrong: [...[1, 2, 3].map((i) => drag(`item${i}`, `item${i + 4}`)), strip('item4', 60)],
    right: [1, 2, 3, 4].map((i) => drag(`item${i}`, `item${i + 4}`)),
  },
  740: { wrong: [tap('item1'), wait(2)], right: [holding(['item1', 'item2', 'item3'], nothing)] },
  741: { wrong: [drag('feather', 'foot')], right: [drag('shoe', side), drag('feather', 'foot')] },
  742: [strip('cap', 90), holding(['bottle'], strip('cap', 90))],
  743: { wrong: [drag('pill', 'baby')], right: [holding(['lollipop'], drag('pill', 'baby'))] },
  821: { wrong: [drag('orange', 'red'), tap('blue')], right: [drag('yellow', 'blue')] },
});

test('who has but two fingers takes three books one after the other', async () => {
  await place(740);
  await tap('item1', 'item2', 'item3')();
  expect(game.log.events).toContain('game_success1');
  expect(game.log.sounds).not.toContain('velto_kfw_error');
});
