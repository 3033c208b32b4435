import { figure } from '../../figure.ts';

export default figure('girl-2', [130, 158]);
