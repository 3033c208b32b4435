import { figure, nod, swing } from './figure.ts';

export default figure(
  18,
  235,
  3.6,
  nod,
  ['folding-hand-fan', [-106, 70], 84, swing],
  ['chess-pawn', [112, 30], 64, { y: [0, 0, 20, 0] }],
);
