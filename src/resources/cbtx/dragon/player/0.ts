import { figure } from '../../figure.ts';

export default figure('own/cave-girl-0', [130, 158]);
