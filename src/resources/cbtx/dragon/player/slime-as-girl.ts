import { figure } from '../../figure.ts';

export default figure('slime-as-girl', [130, 158], true);
