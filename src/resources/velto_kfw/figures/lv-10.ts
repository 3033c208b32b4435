import { breathe, figure } from './figure.ts';

export default figure(
  10,
  235,
  3,
  breathe,
  ['alembic', [-104, 44], 92, { rotation: [0, 3, 0, -3, 0] }],
  ['green-circle', [-92, 100], 26, { y: [0, 130], opacity: [1, 1, 0], scaleX: [0.4, 1.3], scaleY: [0.4, 1.3] }],
);
