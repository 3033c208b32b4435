import { game } from '../../src/engine/headless.ts';
import { by, drag, hold, type Move, prove, rub, tap, wait } from './prove.ts';

/** Two fingers on a thing that move away from each other. */
const apart =
  (name: string, up = false): Move =>
  () => {
    const at = (way: number) => by(name, up ? 0 : way, up ? way : 0)();
    return game.pinch([at(-40), at(-90)], [at(40), at(90)]);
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
  316: { wrong: [tap('item2')], right: [hold('HANDSTAND'), tap('item2')] },
  317: { wrong: [tap('item3')], right: [hold('SHAKE')] },
  318: { wrong: [tap('phone')], right: [hold('FRONT')] },
  325: {
    wrong: [tap('shutter', 'shutter')],
    right: [drag('frame', 'mountain'), tap('shutter')],
  },
  326: { wrong: [drag('sun', by('sun', 60, 0))], right: [drag('sun', { x: 740, y: 957 }), wait(0.6), tap('owl')] },
  327: { wrong: [tap('duck')], right: [drag('title', by('duck', 0, -200)), tap('duck')] },
  328: {
    wrong: [tap('greenLongBtn'), wait(0.5), tap('greenLongBtn')],
    right: [tap('greenLongBtn'), wait(0.95), tap('greenLongBtn')],
  },
  329: { wrong: [tap('cheque')], right: [apart('cheque')] },
  330: { wrong: [tap('item1')], right: [apart('cloud')] },
});
