/*
 * Hides balls in two boxes, to be tipped out by turning the phone over and then counted.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { group, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level621 } from '../../../../levels/velto_kfw_level621.ts';

/**
 * Five per box, ten in all; the count in the answer depends on it.
 */
const BALLS = ['soccer-ball', 'basketball', 'volleyball', 'baseball', 'pool-8-ball'];

/**
 * Balls step 8 apart and come before the package, so it covers them. Their names repeat in both
 * boxes.
 */
const box = (name: string, x: number): NodeData =>
  group(
    name,
    [x, 40],
    [...BALLS.map((ball, i) => thing(ball, [(i - 2) * 8, -80], ball, 84)), thing('pic', [0, -75], 'package', 220)],
    { size: [230, 230] },
  );

export default counterLevel(
  velto_kfw_level621,
  {
    ask: '有多少个球？',
    hint: '不倒出来，怎么数？',
    answer: '10 个。把手机倒过来，球就从箱子里滚出来。',
    praise: '体育老师：原来是你把球藏起来了！',
  },
  [box('box1', -178), box('box2', 178)],
);
