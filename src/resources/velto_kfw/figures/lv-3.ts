import { breathe, figure, orbit } from './figure.ts';

export default figure(3, 215, 5, breathe, [
  'butterfly',
  [0, 196],
  56,
  { ...orbit(104, 26), rotation: [-20, 20, -20, 20, -20] },
]);
