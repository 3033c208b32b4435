import { clock } from '../../engine/clock.ts';
import { storage } from '../../engine/storage.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { encodeForm } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/net/util/fw_hvq_HttpHelper.ts';
import { VideoADFailCode } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { checkWeeHours } from '../common/days.ts';
import { getShareInfo, sendStatistics } from '../common/service.ts';
import { state } from '../common/state.ts';
import { cst } from '../config/GameConst.ts';
import { tellWeChat } from '../game/statistics.ts';
import { toast } from '../ui/toast.ts';

// What only panels ask for that the game doesn't open.

/** A step into the test of wits. */
export const checkIQFunnelMode = (funnel: number, step: number): void =>
  tellWeChat('iqFunnel', { [`iqFunnel${funnel}`]: step });

// --- shares to groups

const POSITION = 4;
const GROUPS = 'velto_kfw_sharedGroups';

/** False when that group has had a share today. */
function isNewToday(group: string): boolean {
  const [time, ...groups] = (storage.get(GROUPS) ?? '').split(',');
  const today = checkWeeHours(time) ? [] : groups;
  if (today.includes(group)) return false;
  storage.set(GROUPS, [clock.now(), ...today, group].join());
  return true;
}

/** Shares to a WeChat group. Each one counts once a day; `ended` comes after every share, made or not. */
export function shareToGroup(shared = () => {}, ended = () => {}): void {
  const share = getShareInfo(POSITION);
  if (!share) {
    ended();
    return;
  }
  const { id, title, imageUrl, position } = share;
  const query = encodeForm({ share_position: POSITION, share_id: id, share_title: title });
  fw.sdk.share({ title, imageUrl, query }, (message, group) => {
    if (message) toast(message);
    else if (group && !isNewToday(group)) toast('同一个群一天只能分享一次，\n换个群吧！');
    else {
      sendStatistics(5, { position, id, title });
      shared();
    }
    ended();
  });
}

// --- the older videos of WeChat

/** Hears how the video ended: 0 when it was watched, 1 when it was left. */
export interface Viewer {
  afterLookVideo(result: 0 | 1): void;
}

let viewer: Viewer | null = null;

export function createVideo(asking: Viewer): void {
  viewer = asking;
}

/** Without a video the fallback runs in its place. */
export function loadVideo(fallback: () => void): void {
  const asking = viewer;
  fw.sdk.showVideoAD((message, code) => {
    if (!asking || asking !== viewer) return;
    if (message && code !== VideoADFailCode.NOT_COMPLITE) fallback();
    else asking.afterLookVideo(message ? 1 : 0);
  }, cst.VideoADType.NORMAL);
}

/** Whoever asked has gone. */
export function releaseVideo(): void {
  viewer = null;
}

// --- state that only they have

/** Part of the game's shared state once one of them is loaded. */
export const asleep = Object.assign(state, {
  answerName: '',
  answerLevel: null as number | null,
  luckDialCount: 3,
  luckDialInviteTotalCount: 0,
  luckDialClickCount: 0,
});
