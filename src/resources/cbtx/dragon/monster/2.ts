import { figure } from '../../figure.ts';

export default figure('monster-2', [132, 152]);
