import { Mask } from '../../../../engine/mask.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { hidden, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level468 } from '../../../../levels/velto_kfw_level468.ts';

const block = (i: number, fill: string): NodeData =>
  hidden(
    thing(`block${i}`, [0, 0], { draw: 'box', fill, radius: 14 }, [160, 116], {
      click: tap('goBtn', i),
      children: i === 1 ? [text('label', [0, 0], '', 44)] : [],
    }),
  );

export default level(
  velto_kfw_level468,
  {
    ask: '从下往上别踩绿块到达终点。',
    hint: '白块也不是绿块呀。',
    answer: '一路踩黄块往上走，没有黄块的那两行，就踩边上的白块。',
    praise: '绿块：一脚都没踩到我，好寂寞。',
  },
  [
    block(0, '#3fae49'),
    block(1, YELLOW),
    block(2, '#fff'),
    {
      name: 'MaskNode',
      at: [0, 0],
      size: [750, 770],
      parts: [use(Mask)],
      children: [{ name: 'rows', at: [0, -320] }],
    },
  ],
);
