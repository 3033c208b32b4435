import { testReactions } from './reactions.ts';

testReactions(101, 200);
