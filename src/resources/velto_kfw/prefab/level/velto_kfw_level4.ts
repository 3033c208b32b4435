/*
 * Asks for six leaves in a column, with five in the scene and the sixth inside the question.
 */
import { draggable, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level4 } from '../../../../levels/velto_kfw_level4.ts';

const leaf = (i: number, x: number, y: number) => thing(`leaf${i}`, [x, y], 'maple-leaf', 130, draggable);

/**
 * The question's leaf is not passed `draggable`, so the other five have to line up under it.
 */
export default level(
  velto_kfw_level4,
  {
    ask: ['把六片枫叶', thing('leaf', [0, 0], 'maple-leaf', [62, 62]), '竖着排成一列。'],
    hint: '数一数，一共几片叶子？',
    answer: '第六片在题目里。把下面五片拖到它的正下方，排成一列。',
    praise: '秋天来了，连叶子都会排队了。',
  },
  [leaf(1, -240, 270), leaf(2, 220, 180), leaf(3, -110, 20), leaf(4, 260, -130), leaf(5, -250, -260)],
);
