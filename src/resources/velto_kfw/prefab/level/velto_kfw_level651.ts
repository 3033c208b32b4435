import { Mask } from '../../../../engine/mask.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { group, hidden, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level651 } from '../../../../levels/velto_kfw_level651.ts';

const apple = (name: string, data: number): NodeData =>
  hidden(thing(name, [0, 0], 'red-apple', 130, { click: tap('clickBtn', data) }));

export default level(
  velto_kfw_level651,
  {
    ask: '接 5 个掉下来的苹果。',
    hint: '往上飞的，不叫“掉”。',
    answer: '只点往下掉的苹果。点了往上飞的，要倒扣一个。',
    praise: '牛顿：往上飞的那几个，你让我怎么写论文？',
  },
  [
    group('band', [0, 0], [], { size: [750, 800], parts: [use(Mask)] }),
    apple('apple1', 1),
    apple('apple2', -1),
    text('count', [0, 412], '已接：0个', 38),
  ],
);
