import { figure } from '../../figure.ts';

export default figure('girl-as-ogre', [132, 152], true);
