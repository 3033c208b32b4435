import { testReactions } from './reactions.ts';

testReactions(501, 600);
