import { answers } from './answers.ts';

answers(101, 200);
