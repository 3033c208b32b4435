import { figure } from '../../figure.ts';

export default figure('girl-as-golem', [132, 152], true);
