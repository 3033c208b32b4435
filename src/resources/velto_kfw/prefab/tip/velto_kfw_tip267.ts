import level from '../../../../levels/velto_kfw_level267.ts';
import { solved } from './solved.ts';

const OPEN = ['2', '9'];
const valves = level.root.children?.find(({ name }) => name === 'image')?.children ?? [];
const children = valves.filter(({ name }) => OPEN.includes(name)).map(({ at, size }) => ({ name: 'open', at, size }));

export default solved(
  'velto_kfw_tip267',
  { ...level, root: { ...level.root, children: [...(level.root.children ?? []), ...children] } },
  { show: /^(pipes|tank|bowl|image|open)$/, ring: /^open$/, line: '打开 2 号和 9 号' },
);
