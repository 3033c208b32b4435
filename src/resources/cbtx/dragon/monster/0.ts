import { figure } from '../../figure.ts';

export default figure('monster-0', [132, 152]);
