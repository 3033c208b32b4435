import { figure } from '../../figure.ts';

export default figure('own/cave-monster-3', [132, 152]);
