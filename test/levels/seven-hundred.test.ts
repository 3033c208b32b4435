import { drag, prove, rub, tap, wait } from './prove.ts';

const count = (times: number) => tap('clearBtn', ...Array(times).fill('addBtn'), 'okBtn');
const side = { x: 130, y: 900 };

prove({
  703: { wrong: [count(7)], right: [count(0)] },
  704: { wrong: [count(5)], right: [count(15)] },
  705: { wrong: [count(3)], right: [count(7)] },
  706: { wrong: [drag('question', side), count(11)], right: [count(12)] },
  707: { wrong: [count(6)], right: [drag('coin3', side), count(10)] },
  708: { wrong: [tap('sheep'), count(1)], right: [count(3)] },
  725: { wrong: [tap('diamond2')], right: [drag('bouquet', side), wait(0.5), drag('slice', 'face')] },
  731: { wrong: [drag('teddyBear', 'baby')], right: [drag('ghost', 'window')] },
  733: { wrong: [drag('hammer', 'ice')], right: [drag('quilt', 'ice')] },
  755: {
    wrong: [drag('shui', 'you'), tap('mermaid1')],
    right: [rub('xi'), drag('shui', 'you'), drag('jiu', 'jieyao'), drag('medicineBottle', 'mermaid1')],
  },
  760: {
    wrong: [drag('watermelon1', { x: 210, y: 960 }), tap('giraffe1')],
    right: [drag('watermelon1', 'leg'), wait(1.1), drag('watermelon2', 'mouth')],
  },
});
