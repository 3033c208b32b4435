import { figure } from '../../figure.ts';

export default figure('bat-as-girl', [130, 158], true);
