import { figure, nod, swing } from './figure.ts';

export default figure(1, 190, 3, nod, ['baby-bottle', [88, 44], 84, swing]);
