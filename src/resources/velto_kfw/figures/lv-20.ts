import { breathe, figure, orbit } from './figure.ts';

export default figure(
  20,
  240,
  6,
  breathe,
  ['ringed-planet', [0, 120], 62, orbit(132, 80)],
  ['globe-showing-asia-australia', [0, 120], 48, orbit(132, 80, 0.5)],
  ['comet', [112, 220], 50, { x: [40, -260], y: [20, -60], opacity: [0, 1, 1, 0] }],
);
