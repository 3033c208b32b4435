import { exploreLevels } from './pulls.ts';

exploreLevels(21, 30);
