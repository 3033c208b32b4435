/*
 * Builds a puzzle in which an afro has to be dragged onto a ninja half hidden by a tree. The man
 * helper makes an invisible 60-unit target at the crown and hangs the visible person 84 units
 * below it, so a man's coordinates mean the top of the head.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level295 } from '../../../../levels/velto_kfw_level295.ts';

/** Where the hair goes: the top of a head. */
const man = (i: number, x: number, y: number, look: string): NodeData =>
  thing(`man${i}`, [x, y], { draw: 'box', fill: null, stroke: null }, 60, {
    children: [thing('person', [0, -84], look, 210)],
  });

/**
 * Later entries paint over earlier ones, so man1 must stay ahead of the tree to be partly covered.
 */
export default level(
  velto_kfw_level295,
  {
    ask: '给忍者戴上爆炸头！',
    hint: '忍者，当然躲着。',
    answer: '忍者躲在树后面，只露出半张脸。把爆炸头扣到他头上。',
    praise: '忍者：这下潜入哪儿都藏不住了。',
  },
  [
    man(1, -15, 312, 'ninja-light'),
    thing('tree', [125, 232], 'deciduous-tree', 360),
    man(2, -235, 30, 'man-light'),
    man(3, 0, 30, 'man-beard-light'),
    man(4, 235, 30, 'man-blonde-hair-light'),
    thing('afro', [0, -310], 'own/afro', [240, 200]),
  ],
);
