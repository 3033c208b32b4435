/*
 * Passes velto_kfw_level354 and its texts to bossLevel; the answer swaps hero and monster before
 * firing.
 */
import { bossLevel } from '../../../../levels/sets/boss.ts';
import { velto_kfw_level354 } from '../../../../levels/velto_kfw_level354.ts';

export default bossLevel(velto_kfw_level354, {
  ask: '打败',
  hint: '谁规定英雄站下面？',
  answer: '把英雄拖到怪兽身上，两个换了位置，再发射。',
  praise: '换位思考，天下无敌。',
});
