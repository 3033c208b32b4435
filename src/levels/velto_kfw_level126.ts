import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { decoy, text, thing } from './forms/scene.ts';

export class velto_kfw_level126 extends ConfirmNumber {
  answer = 2;
}

export default counterLevel(
  velto_kfw_level126,
  {
    ask: '13 个小朋友捉迷藏，\n已经捉到 10 个，还剩几个没捉到？',
    hint: '捉人的那个，藏了吗？',
    answer: '13 个里有一个是捉人的，只藏了 12 个。还剩 2 个。',
    praise: '剩下那俩早就回家吃饭了。',
  },
  [
    thing('tree1', [-245, 130], 'deciduous-tree', 270),
    thing('tree2', [255, 139], 'evergreen-tree', 290),
    ...decoy('img', [0, 40], 'boy-light', 240),
    thing('bubble', [0, 260], { draw: 'bubble', tail: 0.45 }, [330, 140], {
      children: [text('found', [0, 14], '捉到 10 个啦！', 38)],
    }),
  ],
);
