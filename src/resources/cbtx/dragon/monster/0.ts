import { figure } from '../../figure.ts';

export default figure('own/cave-monster-0', [132, 152]);
