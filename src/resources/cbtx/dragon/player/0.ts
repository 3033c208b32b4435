import { figure } from '../../figure.ts';

export default figure('girl-0', [130, 158]);
