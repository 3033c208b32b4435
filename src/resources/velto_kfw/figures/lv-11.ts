import { figure, idea, nod } from './figure.ts';

export default figure(11, 235, 3.4, nod, ['hundred-points', [84, 206], 72, idea]);
