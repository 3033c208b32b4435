import { spittingDragon } from '../../spitter.ts';

export default spittingDragon('dragon-1', 'fire');
