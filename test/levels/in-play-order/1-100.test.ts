import { testReactions } from './reactions.ts';

testReactions(1, 100);
