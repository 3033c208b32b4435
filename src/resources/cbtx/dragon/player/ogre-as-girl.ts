import { figure } from '../../figure.ts';

export default figure('ogre-as-girl', [130, 158], true);
