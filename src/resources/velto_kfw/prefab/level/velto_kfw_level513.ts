/*
 * Puts a box above a key, swords and a hammer, which are decoys; a swipe to the right opens the
 * box.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level513 } from '../../../../levels/velto_kfw_level513.ts';

/**
 * item3 is a plain area of 380 by 340, with the box picture as its child.
 */
export default dropLevel(
  velto_kfw_level513,
  {
    ask: '箱子里面有什么？',
    hint: '砸不开，就推开。',
    answer: '在箱子上向右一划，盖子滑开，里面有只猫。',
    praise: '薛定谔：谢谢你帮我看了一眼。',
  },
  [
    thing('item1', [-220, -320], 'key', 130),
    thing('item2', [0, -320], 'crossed-swords', 130),
    thing('hammer', [220, -320], 'hammer', 130),
    { name: 'item3', at: [0, 60], size: [380, 340], children: [thing('pic', [0, 0], 'package', 360)] },
  ],
);
