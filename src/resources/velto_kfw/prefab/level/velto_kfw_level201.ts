import type { Shape } from '../../../../engine/look/shapes.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { draggable, group, hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level201 } from '../../../../levels/velto_kfw_level201.ts';

const GLASS: Shape = {
  draw: 'path',
  d: 'M8 6L92 6L80 134L20 134Z',
  view: [100, 140],
  fill: 'rgba(255, 255, 255, 0.45)',
};
const water = (fill: string): Shape => ({
  draw: 'path',
  d: 'M4 4L96 4L86 96L14 96Z',
  view: [100, 100],
  fill,
  stroke: null,
});
const steam: Shape = {
  draw: 'path',
  d: 'M20 56Q8 42 20 30Q32 18 20 4M50 56Q38 42 50 30Q62 18 50 4M80 56Q68 42 80 30Q92 18 80 4',
  view: [100, 60],
  fill: null,
  stroke: '#c9a28c',
};
const cup = (name: string, x: number, index: number, fill: Look, more: NodeData[]): NodeData =>
  group(
    name,
    [x, -255],
    [thing(`water${index}`, [0, -12], fill, [104, 118]), ...more, thing('glass', [0, 0], GLASS, [130, 170])],
    { ...draggable, size: [130, 170], scale: 1.25 },
  );

export default level(
  velto_kfw_level201,
  {
    ask: '小明渴坏了，给他喝杯水吧！',
    hint: '一杯太热，一杯太冷……',
    answer: '把热水倒进冷水里，就是一杯温水，再拿给他喝。',
    praise: '妈妈说得对：多喝温水。',
  },
  [
    thing('boy', [0, 110], 'boy-light', 330),
    { name: 'mouth', at: [0, 32], size: [90, 50] },
    hidden(
      thing('tip', [0, 335], { draw: 'bubble', tail: 0.5 }, [470, 120], {
        opacity: 0,
        children: [text('text', [0, 12], '这杯水太热，喝不下', 40)],
      }),
    ),
    thing('table', [0, -383], { draw: 'box', fill: '#d99a63', radius: 10 }, [660, 42]),
    cup('btn1', -200, 1, water('#ffb38a'), [thing('steam', [0, 112], steam, [90, 54])]),
    cup(
      'btn2',
      200,
      2,
      {
        draw: 'layers',
        layers: [
          { look: water('#8fd6ff'), size: [104, 118] },
          { look: 'ice', size: [66, 66], at: [0, 26] },
        ],
      },
      [],
    ),
  ],
  { bind: { warmWater: water('#ffe08a') }, tick: [0, 60] },
);
