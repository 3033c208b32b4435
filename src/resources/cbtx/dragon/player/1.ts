import { figure } from '../../figure.ts';

export default figure('own/cave-girl-1', [130, 158]);
