import { by, drag, hold, type Move, pinch, prove, rub, tap, wait, wipe } from './prove.ts';

const strip = (name: string, x: number, y = 0) => drag(name, by(name, x, y));
const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const spread =
  (name: string): Move =>
  () =>
    pinch([by(name, -40, 20)(), by(name, -120, 20)()], [by(name, 40, 20)(), by(name, 120, 20)()])();

prove({
  744: { wrong: [drag('bouquet', 'girl')], right: [hold('HANDSTAND'), wait(0.5), drag('ring', 'girl')] },
  745: {
    wrong: [strip('cap', 60), tap('shower')],
    right: [hold('SHAKE'), strip('cap', 60)],
  },
  746: [hold('THROW')],
  747: { wrong: [drag('balloon', 'ledge'), wait(1.8)], right: [tap('princess1'), wait(0.4), tap('princess2')] },
  748: { wrong: [tap('mermaid')], right: [tap('tail'), drag('wand', 'frog'), drag('prince', 'mermaid')] },
  749: { wrong: [tap('mermaid')], right: [hold('SHAKE'), drag('stars', 'chain'), drag('necklace', 'mermaid')] },
  750: { wrong: [tap('fake')], right: [tap('shoe'), wait(0.3), rub('skirt', 10)] },
  751: {
    wrong: [tap('board')],
    right: [drag('bowl', 'mermaid1'), drag('brush1', 'mermaid2'), wipe('brush2', 'board')],
  },
  752: {
    wrong: [tap('girl')],
    right: [drag('hook', 'pool'), drag('fish', 'sun'), strip('legs', 60), drag('dried', 'upper')],
  },
  753: { wrong: [tap('mermaid1')], right: [strip('sun', 230), tap('mask'), tap('okBtn')] },
  754: { wrong: [tap('mermaid1')], right: [tap('curtain1'), drag('ear', 'mermaid1')] },
  756: { wrong: [count(4)], right: [tap('fan1/btn'), count(5)] },
  757: [strip('meadow', -20, -90)],
  758: { right: [rub('touch', 8)] },
  759: { wrong: [count(0)], right: [tap('fan1/btn'), tap('fan2/btn'), count(0)] },
  761: { wrong: [tap('paper')], right: [wipe('pencil', 'text')] },
  762: { right: [spread('sea')] },
});
