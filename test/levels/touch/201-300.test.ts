import { answers } from './answers.ts';

answers(201, 300);
