/*
 * Sets a puzzle in which part of the question is a prop: the word 包子 in the sentence can be
 * dragged like the pictured bun. Those two draggable buns fill the two plates, one each.
 */
import { draggable, level, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level12 } from '../../../../levels/velto_kfw_level12.ts';

const plate = (name: string, x: number) =>
  thing(
    name,
    [x, -190],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'circle', fill: '#d9eefb' }, size: [320, 130] },
        { look: { draw: 'circle', fill: '#fff', line: 3 }, size: [220, 74], at: [0, 6] },
      ],
    },
    [320, 130],
  );

/**
 * The name pig1 belongs to the word in the question and pig2 to the picture.
 */
export default level(
  velto_kfw_level12,
  {
    ask: ['每个盘子里，放一个', word('pig1', '包子', draggable), '。'],
    hint: '还有一个包子，会说话。',
    answer: '桌上一个，题目里还有一个“包子”，一盘一个。',
    praise: '文字馅的包子，知识含量很高。',
  },
  [plate('plate1', -185), plate('plate2', 185), thing('pig2', [0, 130], 'own/bun', 210, draggable)],
);
