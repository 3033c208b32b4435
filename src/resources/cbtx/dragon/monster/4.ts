import { figure } from '../../figure.ts';

export default figure('monster-4', [132, 152]);
