import { figure, idea, nod } from './figure.ts';

export default figure(5, 230, 3.6, nod, ['winking-face', [-104, 170], 62, idea]);
