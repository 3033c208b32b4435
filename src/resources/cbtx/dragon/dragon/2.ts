import { spittingDragon } from '../../spitter.ts';

export default spittingDragon('dragon-2', 'snowflake');
