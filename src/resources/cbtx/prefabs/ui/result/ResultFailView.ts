import { resultView, way } from '../../../result.ts';

export default resultView('营救失败了...', '#7d78a3', '查看答案', [way('btnNo', [-3, -303], '再次挑战', 'onBtnNo')]);
