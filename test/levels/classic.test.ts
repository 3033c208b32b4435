import { prove, tap } from './prove.ts';

prove({
  36: { wrong: [tap('btn1')], right: [tap('btn5')] },
});
