import { figure, float, orbit } from './figure.ts';

export default figure(
  17,
  235,
  5,
  float,
  ['atom-symbol', [-106, 160], 58, { rotation: [0, 180] }],
  ['red-apple', [0, 130], 46, orbit(120, 60)],
);
