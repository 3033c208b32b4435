import { testReactions } from './reactions.ts';

testReactions(301, 400);
