/*
 * Builds a road that can be tilted by a hook, using the car set's pieces inside one group so that
 * they turn together.
 */
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { roadThings, stone } from '../../../../levels/sets/car.ts';
import { velto_kfw_level160 } from '../../../../levels/velto_kfw_level160.ts';

/** Everything on the road leans with it. */
const SURFACE = -290;

/**
 * Subtracting SURFACE turns scene heights into heights within the group and leaves everything in
 * place: the stone at -240 becomes 50, and -290 + 50 is -240 again.
 */
export default level(
  velto_kfw_level160,
  {
    ask: '你是公路工程师，\n请把车开到停车牌。',
    hint: '路，是你说了算的。',
    answer: '往上拉吊钩，把路的左边抬起来，石头就滚走了，再出发。',
    praise: '遇事不决，先修路。',
  },
  [
    thing('drag', [-325, -60], 'hook', 110, {
      z: 1,
      children: [thing('rope', [0, -142], { draw: 'box', radius: 2, fill: '#b98b5e', line: 3 }, [12, 204])],
    }),
    thing('worker', [250, 200], 'construction-worker', 170),
    group(
      'ground',
      [0, SURFACE],
      roadThings({ start: -95, stop: 255, stone: stone([130, -240]), back: 90 }).map((one) => ({
        ...one,
        at: [one.at?.[0] ?? 0, (one.at?.[1] ?? 0) - SURFACE] as const,
      })),
    ),
  ],
);
