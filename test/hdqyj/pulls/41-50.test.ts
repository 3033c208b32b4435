import { exploreLevels } from './pulls.ts';

exploreLevels(41, 50);
