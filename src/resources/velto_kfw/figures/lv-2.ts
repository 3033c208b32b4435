import { figure, hop } from './figure.ts';

export default figure(2, 215, 2.4, hop, ['yo-yo', [108, 84], 64, { y: [0, -60, 0, -60, 0], rotation: [0, 360] }]);
