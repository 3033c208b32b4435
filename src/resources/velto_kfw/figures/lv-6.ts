import { breathe, figure, float } from './figure.ts';

export default figure(
  6,
  205,
  3,
  breathe,
  ['books', [98, 36], 92, {}],
  ['sweat-droplets', [-92, 176], 54, { ...float, opacity: [0, 1, 1, 0] }],
);
