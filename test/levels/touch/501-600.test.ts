import { answers } from './answers.ts';

answers(501, 600);
