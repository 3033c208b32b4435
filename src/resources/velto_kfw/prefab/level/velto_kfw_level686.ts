/*
 * Lays out a feeding puzzle with one worm and four fish, in which a fish that has eaten must be
 * avoided on the way to the next.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level686 } from '../../../../levels/velto_kfw_level686.ts';

/**
 * The fish pictures face left by default, so a scale of -1 on x turns one to the right.
 */
const fish = (i: number, at: readonly [number, number], look: string, right: boolean): NodeData =>
  thing(`fish${i}`, at, look, 132, { scale: [right ? -1 : 1, 1] });

/**
 * The two fish at negative x face right and the other two face left, so they all look inward. The
 * worm's z of 1 keeps it in front of them.
 */
export default dropLevel(
  velto_kfw_level686,
  {
    ask: '给鱼喂食，每条一个。',
    hint: '胖了的那条，别再喂了。',
    answer: '把虫子拖给四条鱼，每条只喂一次，吃过的要躲开。',
    praise: '鱼：自助餐限量一份？差评！',
  },
  [
    thing('food', [0, 180], 'worm', 120, { z: 1 }),
    fish(1, [-300, -70], 'tropical-fish', true),
    fish(2, [200, -170], 'fish', false),
    fish(3, [-60, -270], 'blowfish', true),
    fish(4, [310, -370], 'tropical-fish', false),
  ],
  [thing('sea', [0, -385], { draw: 'waves', fill: '#9bdcff', height: 12 }, [780, 740])],
);
