import { pullLevels } from './pulls.ts';

pullLevels(31, 40);
