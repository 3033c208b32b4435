import { figure, idea, nod } from './figure.ts';

export default figure(4, 210, 4, nod, ['light-bulb', [78, 190], 72, idea]);
