import { figure } from '../../figure.ts';

export default figure('girl-as-yeti', [132, 152], true);
