import { testReactions } from './reactions.ts';

testReactions(401, 500);
