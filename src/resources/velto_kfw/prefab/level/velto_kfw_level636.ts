import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level636 } from '../../../../levels/velto_kfw_level636.ts';

const hand = (name: string, at: readonly [number, number], look: string): NodeData => thing(name, at, look, 200);

export default dropLevel(
  velto_kfw_level636,
  {
    ask: '让剪刀胜出。',
    hint: '怕石头？找布帮忙。',
    answer: '先用布包住两个石头，再用剪刀剪掉两块布。',
    praise: '布：说好一起打石头，你转头就剪我？',
  },
  [
    hand('item1', [-220, 230], 'raised-fist'),
    hand('item2', [220, 230], 'raised-fist'),
    hand('item3', [-220, -250], 'raised-hand'),
    hand('item4', [220, -250], 'raised-hand'),
    hand('item5', [0, -10], 'victory-hand'),
  ],
);
