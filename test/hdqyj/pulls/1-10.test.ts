import { pullLevels } from './pulls.ts';

pullLevels(1, 10);
