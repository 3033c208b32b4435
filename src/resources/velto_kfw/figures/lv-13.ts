import { figure } from './figure.ts';

export default figure(
  13,
  225,
  4,
  { y: [8, 34, 8] },
  ['teacup-without-handle', [106, 30], 74, { rotation: [0, 2, 0] }],
  ['lotus', [-106, 30], 64, { rotation: [-6, 6, -6] }],
);
