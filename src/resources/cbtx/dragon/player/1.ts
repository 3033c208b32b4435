import { figure } from '../../figure.ts';

export default figure('girl-1', [130, 158]);
