import { answers } from './answers.ts';

answers(1, 100);
