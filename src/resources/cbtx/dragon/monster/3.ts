import { figure } from '../../figure.ts';

export default figure('monster-3', [132, 152]);
