import { figure, float, hop } from './figure.ts';

export default figure(8, 235, 2.4, hop, ['dove', [-112, 180], 64, { ...float, x: [0, 18, 0] }]);
