import { breathe, figure, float } from './figure.ts';

export default figure(16, 240, 4, breathe, ['open-book', [-108, 40], 86, float]);
