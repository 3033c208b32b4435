import type { ComponentClass } from '../../engine/component.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import type { SharePage } from './page.ts';
import { CREAM, GREEN, hidden, key, type LevelPrefab, level, tap, text, thing, type Words, YELLOW } from './scene.ts';

/** Shown for a while once friends were asked. */
export const shareTip = (at: readonly [number, number], words = '你的好友正在路上...'): NodeData =>
  hidden(
    thing('tip', at, { draw: 'box', fill: CREAM }, [500, 94], {
      opacity: 0,
      children: [text('told', [0, 0], words, 38)],
    }),
  );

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
