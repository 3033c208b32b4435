/*
 * Draws a juice bottle, a straw cup and a boy for a puzzle where the bottle must be shaken before
 * it is handed over. One helper draws the bottle in both states; only the positions of the pulp
 * dots differ, so cap and body stay put when the look changes.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level498 } from '../../../../levels/velto_kfw_level498.ts';

/** The pulp lies at the bottom, or is everywhere. */
const bottle = (pulp: readonly (readonly [number, number])[]): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#e76f51', radius: 6 }, size: [54, 34], at: [0, 122] },
    {
      look: {
        draw: 'path',
        d: 'M35 2 L65 2 L65 30 Q92 40 92 66 L92 188 Q92 198 82 198 L18 198 Q8 198 8 188 L8 66 Q8 40 35 30Z',
        view: [100, 200],
        fill: '#ffc46b',
      },
      size: [120, 230],
      at: [0, -8],
    },
    ...pulp.map(
      ([x, y]): Layer => ({ look: { draw: 'circle', fill: '#f28c28', line: 3 }, size: [20, 20], at: [x, y] }),
    ),
  ],
});

/**
 * The starting bottle keeps its seven dots between y -102 and -80, settled at the bottom. The one
 * bound as waterSpriteFrame spreads seven dots from -90 to 45, which reads as shaken. Keep the
 * counts equal, or pulp would seem to appear or vanish. The label blanks out the shaking words
 * with question marks, leaving them for the player to work out.
 */
export default dropLevel(
  velto_kfw_level498,
  {
    ask: '小明想喝瓶装果粒橙，快帮帮他。',
    hint: '喝之前，瓶子上写着什么？',
    answer: '先拖着瓶子使劲摇匀，再喂给小明。',
    praise: '喝前摇一摇，粒粒都到位。',
  },
  [
    thing(
      'item1',
      [200, -210],
      bottle([
        [-34, -98],
        [-12, -102],
        [10, -98],
        [32, -102],
        [-24, -80],
        [0, -82],
        [24, -80],
      ]),
      [120, 270],
    ),
    thing('item2', [-30, -310], 'cup-with-straw', 140),
    thing('item3', [-180, 90], 'boy', 300),
  ],
  [thing('label', [235, 160], { draw: 'text', lines: ['喝前', '？一？'], size: 44 }, [200, 120])],
  {
    bind: {
      waterSpriteFrame: bottle([
        [-34, -90],
        [20, -70],
        [-10, -40],
        [30, -20],
        [-30, 0],
        [8, 20],
        [28, 45],
      ]),
    },
  },
);
