import { figure } from '../../figure.ts';

export default figure('own/cave-monster-2', [132, 152]);
