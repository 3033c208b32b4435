import { figure } from '../../figure.ts';

export default figure('own/cave-girl-2', [130, 158]);
