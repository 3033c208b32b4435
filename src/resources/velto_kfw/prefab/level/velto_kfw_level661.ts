import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level661 } from '../../../../levels/velto_kfw_level661.ts';

const digit = (name: string, x: number, words: string): NodeData => text(name, [x, 60], words, 170);

export default dropLevel(
  velto_kfw_level661,
  {
    ask: '这怎么可能是正确的？',
    hint: '两个 0 站错了队。',
    answer: '把右边的两个“0”搬到左边，就是 100 > 1。',
    praise: '两个零跳槽，公司当场反超。',
  },
  [
    { ...digit('zero1', 180, '0'), z: 1 },
    { ...digit('zero2', 285, '0'), z: 1 },
    group('slot1', [-205, 60], [], { size: [110, 200] }),
    group('slot2', [-100, 60], [], { size: [110, 200] }),
  ],
  [digit('one1', -295, '1'), digit('more', 5, '>'), digit('one2', 100, '1')],
);
