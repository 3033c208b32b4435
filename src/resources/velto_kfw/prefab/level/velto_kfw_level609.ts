/*
 * Lets the player put characters into a dashed zone and then summon a dragon. Only two of the five
 * characters belong there. The light and dragon wait hidden at the same centre, light first so
 * that it shines from behind.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, key, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level609 } from '../../../../levels/velto_kfw_level609.ts';

/**
 * Twelve wedges of 15 degrees with equal gaps between them.
 */
const RAYS = Array.from({ length: 12 }, (_, i) => {
  // Gives the rim point of wedge i, moved on by a fraction of a step.
  const turn = (by: number, far: number) => {
    // One step is 30 degrees.
    const angle = ((i + by) * Math.PI) / 6;
    // Coordinates are around the centre of a 100 by 100 view.
    return `${(50 + far * Math.cos(angle)).toFixed(1)} ${(50 + far * Math.sin(angle)).toFixed(1)}`;
  };
  // Wedge 0 is M50 50L99.0 50.0L97.3 62.7Z; radius 49 stays inside the view.
  return `M50 50L${turn(0, 49)}L${turn(0.5, 49)}Z`;
}).join('');

/**
 * The raised z keeps a character above the zone, which comes later in the list.
 */
const char = (name: string, x: number, words: string): NodeData =>
  thing(
    name,
    [x, 330],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 12 }, size: [90, 96] },
        { look: { draw: 'text', lines: [words], size: 60 }, size: [90, 96] },
      ],
    },
    [90, 96],
    { z: 1 },
  );

export default dropLevel(
  velto_kfw_level609,
  {
    ask: '在召唤区召唤神龙。',
    hint: '古时候，谁最喜欢龙？',
    answer: '叶公好龙：只把“叶”和“公”放进召唤区，再召唤。',
    praise: '叶公：别真来啊！我就是随口说说！',
  },
  [
    char('ye', 140, '叶'),
    char('gong', -140, '公'),
    char('yun', -280, '云'),
    char('yu', 0, '雨'),
    char('huo', 280, '火'),
    thing('item5', [-45, -220], { draw: 'box', fill: '#e3d5f7', dash: [16, 12] }, [330, 150]),
  ],
  [
    hidden(thing('light', [0, 60], { draw: 'path', view: [100, 100], d: RAYS, fill: '#ffe08a', stroke: null }, 520)),
    hidden(thing('loong', [0, 60], 'dragon', 330)),
    text('caption', [-45, -118], '召唤区', 36),
    key('summon', [-45, -365], '召唤神龙', tap('onBtn', 0), [320, 100], YELLOW),
  ],
);
