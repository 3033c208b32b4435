import { figure } from '../../figure.ts';

export default figure('monster-1', [132, 152]);
