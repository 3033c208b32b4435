/*
 * Arranges three meals, a shark and seven pins around a central shaft. Meals and the similar
 * sideways pins come from small local helpers, and the finished list goes to level with pass_43.
 * The shaft overlaps both the top gallery and the bottom chamber, so those two are joined even
 * before a pin's opening is counted.
 */
import { CircleCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { food } from '../../../hdqyj/food.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { pass_43 } from '../../../hdqyj/pass/pass_43.ts';

/** Within reach of her, and of the shark below. */
const meal = (x: number, y: number): NodeData => ({
  ...foodNode([x, y]),
  parts: [use(food), use(CircleCollider, { size: 55 })],
});
/**
 * The opening reaches 52 above and below y, enough to touch the rooms on both sides. For pin3 at
 * -25 it runs from -77 to 27, across the rock between -50 and 0; shifting y by more than 27 would
 * lose one of the rooms.
 */
const across = (name: string, y: number): NodeData =>
  pin({ name, opens: [[160, y - 52, 264, y + 52]], at: [246, y], length: 182, ring: 'right', limits: [0, 110] });

/**
 * pin7 has equal limits, so its range is zero wide, and the lock sits on its x of -54.
 */
export default level(
  pass_43,
  [
    plant('coral', [-200, 412], 84),
    plant('weed', [250, 412], 110),
    rock({
      blocks: [
        [-345, 150, 340, 420],
        [-295, -475, 340, 250],
      ],
      rooms: [
        [-345, 195, 290, 375],
        [136, 0, 290, 140],
        [136, -180, 290, -50],
        [-245, -425, 290, -232],
        [-42, -260, 98, 230],
        [-245, -108, -30, 50],
      ],
      mouths: [['left', -345, 195, -285, 375]],
    }),
    plant('star', [-270, -180], 44),
    { ...exit([-295, 279]), scale: 1.2 },
    meal(-150, 318),
    meal(211, 78),
    meal(-170, 0),
    sharkNode([26, 195], 'left', 0, -30, 0.72),
    { name: 'box' },
    pin({ name: 'pin1', at: [-95, -380], length: 300, ring: 'bottom', limits: [-130, 0] }),
    across('pin2', -206),
    across('pin3', -25),
    across('pin4', 168),
    upright('pin5', 116, 190, 486, 210),
    upright('pin6', -88, 190, 486, 210),
    pin({ name: 'pin7', at: [-54, -64], length: 236, ring: 'bottom', limits: [0, 0] }),
    padlock('lock', [-54, -100]),
  ],
  { at: [0, 40], scale: 0.92 },
);
