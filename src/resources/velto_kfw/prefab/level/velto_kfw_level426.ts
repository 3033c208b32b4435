import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level426 } from '../../../../levels/velto_kfw_level426.ts';

const paint = (i: number, x: number, y: number, fill: string): NodeData =>
  thing(`item${i}`, [x, y], { draw: 'circle', fill }, 200);

export default dropLevel(
  velto_kfw_level426,
  {
    ask: '绿色在哪里？',
    hint: '没有现成的？调一个。',
    answer: '把蓝色拖到黄色上，一混合就是绿色。',
    praise: '美术老师：这个学生我要了。',
  },
  [paint(1, 0, 230, '#f8312f'), paint(2, -200, -40, '#ffd23f'), paint(3, 200, -40, '#2f8fe6')],
  [thing('palette', [-60, -320], 'artist-palette', 170), thing('brush', [110, -320], 'paintbrush', 130)],
);
