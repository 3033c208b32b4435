import { figure, nod } from './figure.ts';

export default figure(
  9,
  225,
  4,
  nod,
  ['scroll', [98, 60], 78, { rotation: [8, 16, 8] }],
  ['pencil', [-98, 150], 56, { x: [0, 12, 0, 12, 0], rotation: [0, 14, 0, 14, 0] }],
);
