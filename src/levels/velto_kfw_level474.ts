import type { Layer } from '../engine/look/shapes.ts';
import { FindLevel } from './forms/find.ts';
import { findLevel, rows, since, thing } from './forms/scene.ts';
import { room } from './forms/scenery.ts';

export class velto_kfw_level474 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly swells = true;
  protected override readonly neverDone = true;
}

const tiles = rows(20, 5, [130, 150], -10);
const DARK = 13;

export default findLevel(
  velto_kfw_level474,
  {
    ask: '找到最深的颜色。',
    hint: '眯起眼睛看。',
    answer: '点第三排第四块，它比别的都黑一点点。',
    praise: '你的眼睛比色卡还准。',
  },
  [
    room(-345, { wall: '#ece8e0' }),
    thing('chart', [0, -10], { draw: 'box', fill: '#fff', radius: 12 }, [704, 660]),
    thing(
      'pic',
      [0, -10],
      {
        draw: 'layers',
        layers: tiles.map(
          ([x, y], i): Layer => ({
            look: { draw: 'box', radius: 14, stroke: null, fill: i === DARK ? '#252b52' : '#2f3561' },
            size: [116, 136],
            at: [x, y + 10],
          }),
        ),
      },
      [660, 620],
    ),
    { name: 'dark', at: tiles[DARK], size: [116, 136] },
    since(thing('diver', [130, -78], 'diving-mask', 104)),
  ],
  'dark',
  undefined,
  { tick: [206, -140, 90] },
);
