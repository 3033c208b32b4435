import { spitter } from '../../spitter.ts';

export default spitter('own/cave-dragon-1', 'fire');
