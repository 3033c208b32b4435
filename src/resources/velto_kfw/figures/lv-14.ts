import { figure, nod } from './figure.ts';

export default figure(
  14,
  235,
  3,
  nod,
  ['briefcase', [98, 40], 76, { rotation: [0, 8, 0] }],
  ['old-key', [-100, 150], 52, { rotation: [0, 90, 90, 0] }],
);
