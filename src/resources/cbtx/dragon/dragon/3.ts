import { spittingDragon } from '../../spitter.ts';

export default spittingDragon('dragon-3', 'bubbles');
