import { draw, drawings } from '../drawings.ts';
import { type Proofs, wait } from '../moves.ts';

const solutions: Proofs = {};
for (const [id, { right, wrong }] of Object.entries(drawings))
  solutions[Number(id)] = { wrong: [draw(wrong[0]), wait(2)], right: [draw(right[0])] };

export default solutions;
