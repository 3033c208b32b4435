import { spitter } from '../../spitter.ts';

export default spitter('dragon-2', 'snowflake');
