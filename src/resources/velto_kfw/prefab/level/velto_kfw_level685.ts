/*
 * Sets a puzzle for three fingers: two hold the crocodile's jaws open at marked spots while a
 * third moves the hand to the wallet.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level685 } from '../../../../levels/velto_kfw_level685.ts';

/**
 * Draws a see-through dashed disc with the words for press and hold. Its z of 1 lifts it over the
 * crocodile, which comes later in the list.
 */
const hold = (name: string, y: number): NodeData =>
  thing(
    name,
    [-72, y],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'circle', fill: 'rgba(255, 255, 255, 0.75)', dash: [9, 8] }, size: [100, 100] },
        { look: { draw: 'text', lines: ['按住'], size: 36 }, size: [100, 60] },
      ],
    },
    110,
    { z: 1 },
  );

/**
 * The discs at y = 165 and -105 lie 135 above and below 30, the height shared by hand, crocodile
 * and wallet.
 */
export default dropLevel(
  velto_kfw_level685,
  {
    ask: '帮他拿回钱包吧！',
    hint: '一只手撑嘴，一只手拿。',
    answer: '两根手指按住鳄鱼的上下嘴，第三根手指伸手去拿。',
    praise: '鳄鱼：啊——我还以为是来看牙的。',
  },
  [
    thing('hand', [-295, 30], 'rightwards-hand', 130, { z: 1 }),
    hold('corner1', 165),
    hold('corner2', -105),
    thing('crocodile', [130, 30], 'own/croc-open', [440, 366]),
    thing('wallet', [150, 30], { draw: 'box', fill: '#8c5543', radius: 10 }, [84, 60]),
  ],
  [thing('man', [-270, 280], 'man-frowning', 190)],
);
