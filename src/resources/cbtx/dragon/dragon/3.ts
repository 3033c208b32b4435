import { spitter } from '../../spitter.ts';

export default spitter('dragon-3', 'bubbles');
