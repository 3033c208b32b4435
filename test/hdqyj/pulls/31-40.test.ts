import { exploreLevels } from './pulls.ts';

exploreLevels(31, 40);
