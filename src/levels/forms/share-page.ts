import type { ComponentClass } from '../../engine/component.ts';
import type { SharePage } from './page.ts';
import { GREEN, hidden, key, type LevelPrefab, level, tap, text, thing, type Words, YELLOW } from './scene.ts';

/** An invitation, the button to share, and the two that go on. */
export const sharePage = (
  type: ComponentClass<SharePage>,
  words: Words,
  lines: readonly string[],
  picture: string,
  share: string,
  thanks = 'playRightAction',
): LevelPrefab =>
  level(type, words, [
    thing('img', [0, 270], picture, 250),
    ...lines.map((line, i) => text(`label${i + 1}`, [0, 80 - i * 66], line, 42)),
    key('btn1', [-170, -280], share, tap('onShareGroupBtn'), [320, 150], YELLOW),
    { ...key('btn2', [185, -280], '狠心拒绝\n跳过', tap('playRightAction'), [270, 150]), opacity: 0 },
    hidden(key('btn3', [185, -280], '非常感谢\n下一关', tap(thanks), [270, 150], GREEN)),
    { name: 'shade', at: [185, -280], size: [300, 170], blocks: true },
  ]);
