import { FindLevel } from './forms/find.ts';
import { findLevel, rows, thing } from './forms/scene.ts';

export class velto_kfw_level400 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly neverDone = true;
}

const bees = rows(12, 3, [215, 175], -10);

export default findLevel(
  velto_kfw_level400,
  {
    ask: '找到不快乐的蜜蜂。',
    hint: '有一只偷偷掉眼泪。',
    answer: '点第三排中间那只，它脸上挂着一滴泪。',
    praise: '蜜蜂：我没哭，花粉进眼睛了。',
  },
  [
    thing('pic', [0, -10], { draw: 'box', fill: '#fff7d1' }, [700, 740]),
    ...bees.map((at, i) => thing(`bee${i}`, at, 'honeybee', 140)),
    thing('tear', [bees[7][0] - 38, bees[7][1] - 34], 'droplet', 34),
  ],
  'bee7',
  [170, 170],
  { tick: [108, -180, 110] },
);
