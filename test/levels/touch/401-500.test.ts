import { answers } from './answers.ts';

answers(401, 500);
