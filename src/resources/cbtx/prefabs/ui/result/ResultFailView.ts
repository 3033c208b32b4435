import { text } from '../../../../kit.ts';
import { resultButton, resultView } from '../../../result.ts';

const answer = text('lblVideo', [0, 0], '查看答案', 38);

export default resultView(
  '营救失败了...',
  '#7d78a3',
  [answer],
  [resultButton('btnNo', [-3, -303], '再次挑战', 'onBtnNo')],
);
