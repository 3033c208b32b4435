// Friends are asked for help.

import { delay, fadeIn, fadeOut, hide, sequence } from '../../engine/actions.ts';
import type { Node } from '../../engine/node.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { encodeForm } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/net/util/fw_hvq_HttpHelper.ts';
import picture from '../../resources/velto_kfw/texture/velto_kfw_share.png';
import { getShareInfo, sendStatistics } from '../../script/common/service.ts';
import { tellWeChat } from '../../script/game/statistics.ts';
import { runtime } from '../../script/sdk/wx/runtime.ts';
import { host } from './host.ts';
import type { Level } from './level.ts';
import { CREAM, hidden, type Spot, text, thing } from './scene.ts';

export interface Invitation {
  /** In place of the one that the share brings. */
  title?: string;
  /** Names under which the channel's analytics count the press and a share that was made. */
  counted?: readonly [press: string, made: string];
  /** Whoever follows the share is known by it. */
  known?: boolean;
  failed?: () => void;
}

const POSITION = 3;

/** Counts a visit to a level that asks for friends, or a press on its buttons. */
export const countSpecial = (name: string): void => tellWeChat('9teshuguanqia', { [name]: 'true' });

/** Asks friends for help. One share may be told of more than once. */
export function invite(level: Level, shared: () => void, invitation: Invitation = {}): void {
  host.share((result) => {
    console.log('------', result);
    shared();
  });
  if (!fw.isWX) return;
  const { counted, known = true, failed } = invitation;
  if (counted) countSpecial(counted[0]);
  level.playBtnSound();
  const share = getShareInfo(POSITION);
  const { id = '', title = '你的智商够高吗？', imageUrl = picture, position = POSITION } = share ?? {};
  runtime().shareAppMessage?.({
    title: invitation.title ?? title,
    imageUrl,
    query: share && known ? encodeForm({ share_position: POSITION, share_id: id, share_title: title }) : undefined,
    success: () => {
      shared();
      if (!share) return;
      if (counted) tellWeChat('10fenxiangchenggong', { [counted[1]]: 'true' });
      sendStatistics(5, { position, id, title });
    },
    fail: failed,
  });
}

/** Shows a tip for a while. */
export function flash(tip: Node, seconds = 2): void {
  tip.stopAllActions();
  tip.active = true;
  tip.run(sequence(fadeIn(0.5), delay(seconds), fadeOut(0.5), hide()));
}

/** Shown for a while once friends were asked. */
export const shareTip = (at: Spot, words = '你的好友正在路上...'): NodeData =>
  hidden(
    thing('tip', at, { draw: 'box', fill: CREAM }, [500, 94], {
      opacity: 0,
      children: [text('told', [0, 0], words, 38)],
    }),
  );
