/*
 * Asks for the number of hairs on a sheep that wears a loose fleece.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level708 } from '../../../../levels/velto_kfw_level708.ts';

/**
 * Both sheep pictures share place and size, and the woolly one comes later, so it hides the bare
 * one until it is moved.
 */
export default counterLevel(
  velto_kfw_level708,
  {
    ask: '这只羊自己还剩几根毛？',
    hint: '这身毛，好像是披上去的。',
    answer: '3根：把它身上的羊毛掀开，底下一目了然。',
    praise: '羊：说好不提头发的事。',
  },
  [
    thing('grass', [0, -95], { draw: 'circle', fill: '#cdeecb' }, [660, 110]),
    thing('sheep', [0, 90], 'own/sheep-bare', 410),
    thing('question', [0, 90], 'own/sheep-wool', 410),
  ],
);
