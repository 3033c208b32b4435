import { figure } from '../../figure.ts';

export default figure('own/cave-monster-4', [132, 152]);
