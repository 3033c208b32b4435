import type { NodeData } from '../../../../engine/scene-data.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { drawLevel } from '../../../../levels/sets/drawing.ts';
import { velto_kfw_level763 } from '../../../../levels/velto_kfw_level763.ts';

const wood = '#d9a066';
const bar = (name: string, at: readonly [number, number], size: readonly [number, number]): NodeData =>
  thing(name, at, { draw: 'box', fill: wood, radius: 8 }, size);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '椅子缺了一条腿，帮忙修一修。',
    hint: '右边那条腿去哪了？',
    answer: '用手指在椅子右边，从上往下画一条腿。',
    praise: '木匠：这手艺，我想收你为徒。',
  },
  {
    scene: [
      bar('back', [-105, 130], [40, 300]),
      bar('rail', [-105, 250], [60, 60]),
      bar('seat', [0, -20], [260, 44]),
      bar('leg', [-105, -140], [38, 200]),
    ],
    ways: [
      [
        [105, -50],
        [105, -240],
      ],
    ],
    done: [bar('newLeg', [105, -140], [38, 200])],
  },
);
