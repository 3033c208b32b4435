import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level428 } from '../../../../levels/velto_kfw_level428.ts';

const choice = (i: number, y: number, words: string): NodeData =>
  thing(`item${i}`, [0, y], { draw: 'box' }, [400, 116], { children: [text('label', [0, 0], words, 52)] });

export default dropLevel(
  velto_kfw_level428,
  {
    ask: '选择题。',
    hint: '谁说选项不能加在一起？',
    answer: '把前两个拖到一起，再和“巨有钱”合并，最后点它。',
    praise: '梦想还是要有的，万一合成了呢？',
  },
  [choice(1, 210, '有钱'), choice(2, 20, '有一些钱'), choice(3, -170, '巨有钱')],
  [thing('money', [0, -340], 'money-with-wings', 130)],
);
