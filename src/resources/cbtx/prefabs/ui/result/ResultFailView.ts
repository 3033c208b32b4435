import { words } from '../../../../kit.ts';
import { resultView, way } from '../../../result.ts';

const answer = words('lblVideo', [0, 0], '查看答案', 38);

export default resultView('哎呀，差一点', '#7d78a3', [answer], [way('btnNo', [-3, -303], '重来', 'onBtnNo')]);
