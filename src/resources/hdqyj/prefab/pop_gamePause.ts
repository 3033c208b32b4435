import { popup } from '../../../hdqyj/kit/popup.ts';
import { pop_gamePause } from '../../../hdqyj/prefab/pop_gamePause.ts';

export default popup(
  pop_gamePause,
  '歇一歇',
  '漩涡、炸弹，都能跳过这关',
  'daiji',
  { continue: '继续' },
  { again: '重来' },
  { xuanwo: '漩涡跳关', zhadan: '炸弹跳关' },
  { home: '首页' },
);
