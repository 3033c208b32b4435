import { figure } from '../../figure.ts';

export default figure('own/cave-monster-1', [132, 152]);
