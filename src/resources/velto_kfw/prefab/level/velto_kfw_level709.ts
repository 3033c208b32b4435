/*
 * Sets a puzzle where rubbing a pencil over paper brings out the number on the coin beneath it.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level709 } from '../../../../levels/velto_kfw_level709.ts';

/**
 * The pale bump and the rubbing have the same centre and width, so the coin appears exactly where
 * the bump was. The rubbing starts at opacity 0, and its drawn 9 has to agree with the answer
 * text.
 */
export default counterLevel(
  velto_kfw_level709,
  {
    ask: '纸下面的硬币，面值是多少？',
    hint: '小时候玩过拓印吗？',
    answer: '用铅笔在纸上来回涂，硬币上的 9 就显出来了。',
    praise: '九块钱的硬币，全球仅此一枚。',
  },
  [
    thing('sheet', [-50, 150], { draw: 'box', fill: '#fff', radius: 6 }, [420, 340]),
    thing('bump', [-50, 150], { draw: 'circle', fill: '#fbfbfb', stroke: '#e6e6e6', line: 4 }, 220),
    thing(
      'rubbing',
      [-50, 150],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: '#c9c9c9', stroke: '#777', line: 7 }, size: [220, 220] },
          { look: { draw: 'text', lines: ['9'], size: 150, color: '#555' }, size: [220, 200] },
        ],
      },
      220,
      { opacity: 0 },
    ),
    thing('pencil', [270, 120], 'pencil', 170),
  ],
);
