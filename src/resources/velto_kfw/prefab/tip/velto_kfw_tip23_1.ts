import level from '../../../../levels/velto_kfw_level23.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip23_1', level, {
  show: /^(foot|hole|num)/,
  lit: /^num/,
  line: '第一个洞是给脚留的',
});
