import level from '../../../../levels/velto_kfw_level275.ts';
import { answerPicture } from './answer-picture.ts';

/** The picture shows two moved matches: at `target1` and `target3` instead of `slot1` and `slot9`. */
const children = (level.root.children ?? [])
  .flatMap((node) => (node.name === 'matchRoot' ? (node.children ?? []) : node))
  .map((node) => ({ ...node, size: [190, 190] as const }));

export default answerPicture(
  'velto_kfw_tip275',
  { ...level, root: { ...level.root, children } },
  { show: /^(slot[02-8]|target[13])$/ },
);
