import { pullLevels } from './pulls.ts';

pullLevels(11, 20);
