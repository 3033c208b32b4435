import { pullLevels } from './pulls.ts';

pullLevels(21, 30);
