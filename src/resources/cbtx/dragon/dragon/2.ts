import { spitter } from '../../spitter.ts';

export default spitter('dragon-2', { draw: 'picture', name: 'snowflake', pen: false });
