import { testReactions } from './reactions.ts';

testReactions(201, 300);
