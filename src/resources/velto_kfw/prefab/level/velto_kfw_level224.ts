import { ORANGE } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { draggable, GREEN, key, level, redCircle, tap, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level224 } from '../../../../levels/velto_kfw_level224.ts';

const digits = (name: string, x: number, words: string, rest: Partial<NodeData> = {}): NodeData =>
  text(name, [x, 90], words, 118, rest);

export default level(
  velto_kfw_level224,
  {
    ask: '学霸，拿出你的全部本事！\n挪动一个数字，让等式成立。',
    hint: '数字也能往高处走。',
    answer: '把 6 拖到 2 的右上角：2 的 6 次方是 64，减 63 等于 1。',
    praise: '6 站得高，算得远。',
  },
  [
    digits('btn1', -292, '6', { ...draggable, text: { text: '6', size: 118, color: ORANGE } }),
    digits('btn2', -211, '2'),
    digits('equality', 78, '- 63 = 1'),
    { name: 'frame2', at: [-165, 170], size: [30, 30] },
    redCircle([-196, 118], [150, 190]),
    key('okBtn', [0, -240], '确定', tap('onOkBtn'), [260, 110], GREEN),
  ],
  { tick: [0, -60] },
);
