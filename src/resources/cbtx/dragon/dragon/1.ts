import { spitter } from '../../spitter.ts';

export default spitter('dragon-1', 'fire');
