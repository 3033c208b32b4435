import { spitter } from '../../spitter.ts';

export default spitter('own/cave-dragon-3', 'bubbles');
