import { figure } from './figure.ts';

export default figure(
  19,
  235,
  2.4,
  { y: [0, 22, 0], rotation: [-3, 3, -3] },
  ['brain', [100, 180], 74, { scaleX: [1, 1.2, 1, 1.2, 1], scaleY: [1, 1.2, 1, 1.2, 1] }],
  ['high-voltage', [-106, 150], 56, { opacity: [0, 1, 0, 1, 0] }],
);
