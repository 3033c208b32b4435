import { breathe, figure, swing } from './figure.ts';

export default figure(
  7,
  225,
  2.4,
  breathe,
  ['gear', [-100, 150], 70, { rotation: [0, 360] }],
  ['toolbox', [98, 36], 78, swing],
);
