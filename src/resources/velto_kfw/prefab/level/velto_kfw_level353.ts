/*
 * Supplies the wording for a boss fight won by tapping the monster five times instead of firing
 * the cannon.
 */
import { bossLevel } from '../../../../levels/sets/boss.ts';
import { velto_kfw_level353 } from '../../../../levels/velto_kfw_level353.ts';

export default bossLevel(velto_kfw_level353, {
  ask: '打败',
  hint: '炮没用，手有用。',
  answer: '别开炮了，直接点大怪兽五下，打得它满地找牙。',
  praise: '拳头才是最好的大炮！',
});
