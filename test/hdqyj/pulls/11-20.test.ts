import { exploreLevels } from './pulls.ts';

exploreLevels(11, 20);
