import { answers } from './answers.ts';

answers(301, 400);
