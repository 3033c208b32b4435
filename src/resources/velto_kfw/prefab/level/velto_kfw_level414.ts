/*
 * Passes nailLevel its texts; the answer needs three hits on the nail in a row.
 */
import { nailLevel } from '../../../../levels/sets/nail.ts';
import { velto_kfw_level414 } from '../../../../levels/velto_kfw_level414.ts';

export default nailLevel(velto_kfw_level414, {
  ask: '把钉子打进木板里。',
  hint: '看准了再砸，连中三下。',
  answer: '锤子滑到钉子上方时点屏幕，连续砸中三下。',
  praise: '一锤定音，你用了三锤。',
});
