/*
 * Sets a card puzzle in which the player reorders three cards to beat the wizard's three, then
 * presses start. One list of card makers feeds the player's cards, the wizard's cards and the
 * bound frames.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level687 } from '../../../../levels/velto_kfw_level687.ts';

const card = (look: string, fill: string): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 18 }, size: [150, 180] },
    { look, size: [104, 104] },
  ],
});
const water = (fill: string) => card('droplet', fill);
const fire = (fill: string) => card('fire', fill);
const grass = (fill: string) => card('herb', fill);
/**
 * This order fixes what an index means in all three uses: 0 water, 1 fire, 2 grass. Both rows
 * start out the same, and the winning order is 2, 0, 1: grass over water, water over fire, fire
 * over grass.
 */
const kinds = [water, fire, grass];

export default dropLevel(
  velto_kfw_level687,
  {
    ask: '如何打败巫师？',
    hint: '水灭火，火烧草，草喝水。',
    answer: '换成草、水、火的顺序，正好克住巫师的水、火、草。',
    praise: '巫师：我要回去重修自然课。',
  },
  kinds.map((kind, i) => thing(`card${i + 1}`, [-200 + i * 200, -145], kind('#fff'), [150, 180], { z: 1 })),
  [
    thing('wizard', [0, 320], 'man-mage', 180, { click: tap('clickMusic') }),
    ...kinds.map((kind, i) => thing(`magic${i + 1}`, [-200 + i * 200, 110], kind('#d9c2ff'), [150, 180])),
    key('goBtn', [0, -335], '开始', tap('clickBtn'), [260, 110], YELLOW),
  ],
  { bind: { bagArraySpriteFrame: kinds.map((kind) => kind('#fff')) } },
);
