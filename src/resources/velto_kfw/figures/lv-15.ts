import { breathe, figure, orbit } from './figure.ts';

export default figure(
  15,
  215,
  5,
  breathe,
  ['military-medal', [96, 40], 76, { rotation: [-6, 6, -6] }],
  ['glowing-star', [0, 200], 46, orbit(100, 22)],
);
