import type { NodeData } from '../../../../engine/scene-data.ts';
import { match } from '../../../../levels/forms/matches.ts';
import { group, level } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level275 } from '../../../../levels/velto_kfw_level275.ts';

type Spot = readonly [number, number];

const LONG = 185;
/** The corners of the seat, from the front left around. */
const [A, B, C, D]: Spot[] = [
  [-155, -20],
  [30, -20],
  [161, 111],
  [-24, 111],
];
const above = ([x, y]: Spot): Spot => [x, y + LONG];
const below = ([x, y]: Spot): Spot => [x, y - LONG];

/** A place between two joints, with a match in it. */
function slot(name: string, piece: string, [x, y]: Spot, [u, v]: Spot): NodeData {
  const turn = (Math.atan2(u - x, v - y) * 180) / Math.PI;
  return group(name, [(x + u) / 2, (y + v) / 2], [match(piece, [0, 0], turn, { size: [44, LONG] }, LONG)], {
    size: [10, 10],
  });
}

const CHAIR: readonly (readonly [Spot, Spot])[] = [
  [D, above(D)],
  [A, above(A)],
  [C, above(C)],
  [A, B],
  [B, C],
  [D, C],
  [A, D],
  [below(A), A],
  [below(B), B],
  [below(A), below(B)],
];

export default level(
  velto_kfw_level275,
  {
    ask: '椅子四脚朝天了！\n移动两根火柴，让它站好。',
    hint: '椅背跟椅腿换换班。',
    answer: '底下的横杠搬到上面当椅背，多出来的那根竖的，搬下去当椅腿。',
    praise: '椅子：终于能坐下歇会儿了。',
  },
  [
    group(
      'matchRoot',
      [0, 0],
      CHAIR.map(([a, b], i) => slot(`slot${i}`, String(i), a, b)),
    ),
    slot('target1', 'guide', above(D), above(C)),
    slot('target2', 'guide', above(A), above(D)),
    slot('target3', 'guide', below(C), C),
  ],
  { tick: [230, -150] },
);
