/*
 * Shows 6 + 2 = followed by two 3s; turning the orange one halfway round makes them an 8.
 */
import { ORANGE } from '../../../../engine/look/shapes.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import { INK, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level40 } from '../../../../levels/velto_kfw_level40.ts';

/**
 * Each arc spans 78, twice its radius of 39, so a 3 is two half circles that meet their turned
 * twin as full rings.
 */
const three = (stroke: string): Look => ({
  draw: 'path',
  d: 'M40 12A39 39 0 0 1 40 90A39 39 0 0 1 40 168',
  view: [120, 180],
  fill: null,
  stroke,
  line: 15,
});

export default level(
  velto_kfw_level40,
  {
    ask: '怎样让这个算式成立？',
    hint: '有个 3，站得不太稳。',
    answer: '按住橙色的 3 转半圈，两个 3 面对面，就是 8。',
    praise: '三三得九？不，三三得八！',
  },
  [
    text('equation', [-90, 60], '6 + 2 =', 150),
    thing('three', [268, 60], three(INK), [120, 180]),
    thing('num', [216, 60], three(ORANGE), [120, 180]),
  ],
  { tick: [0, -200] },
);
