import { figure, float, nod } from './figure.ts';

export default figure(12, 240, 4, nod, ['speech-balloon', [112, 190], 60, float]);
