import { exploreLevels } from './pulls.ts';

exploreLevels(1, 10);
