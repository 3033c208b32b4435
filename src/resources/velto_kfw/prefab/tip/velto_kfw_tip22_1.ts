import level from '../../../../levels/velto_kfw_level22.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip22_1', level, { show: /^(pant|hole|num)/, lit: /^num/, line: '七个洞，条条通风' });
