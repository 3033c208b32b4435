import { pullLevels } from './pulls.ts';

pullLevels(41, 50);
