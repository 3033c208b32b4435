import { random } from '../../engine/clock.ts';
import { http } from '../../engine/http.ts';
import { encodeForm } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/net/util/fw_hvq_HttpHelper.ts';
import type { ShareOptions } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { cst } from '../config/GameConst.ts';
import { type PromotedGame, state } from './state.ts';
import type { Details } from './statistics.ts';

/** The service's record, with what it is about in `data`. */
interface ServiceAnswer {
  data: { data?: unknown };
}

/** Calls back with nothing when the service doesn't answer, or with nonsense. */
export function httpRequest(
  url: string,
  query: Details,
  done?: (answer?: ServiceAnswer) => void,
  method: 'GET' | 'POST' = 'GET',
): void {
  const form = encodeForm(query);
  const request =
    method === 'GET'
      ? { method, url: `${url}?${form}` }
      : { method, url, body: form, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };
  http.send(request, ({ status, text }) => done?.(status >= 200 && status < 300 ? read(text) : undefined));
}

function read(text: string): ServiceAnswer | undefined {
  try {
    const data = JSON.parse(text);
    return data && typeof data === 'object' ? { data } : undefined;
  } catch {
    return undefined;
  }
}

interface ShareInfo extends ShareOptions {
  id: number | string;
  title: string;
  imageUrl: string;
  position: number;
}

/** One of the shares for a position, the heavier the likelier. */
export function getShareInfo(position: number): ShareInfo | null {
  const entries = state.shareList[position] ?? [];
  let left = random() * entries.reduce((sum, { weight }) => sum + (Number(weight) || 0), 0);
  const chosen = entries.find(({ weight }) => {
    left -= Number(weight) || 0;
    return left < 0;
  });
  const share = chosen ?? entries[0];
  return share ? { id: share.id, title: share.title, imageUrl: share.image, position } : null;
}

/** The games recommended under a key: one, several, or none. */
export function getAdsInfo(key: string): PromotedGame | PromotedGame[] | null {
  const games = state.adsList.filter(({ type }) => type === key) as unknown as PromotedGame[];
  return games.length > 1 ? games : (games[0] ?? null);
}

/** Kind 5: a share was made. Kind 6: a recommended game was opened. */
export function sendStatistics(kind: 5 | 6, details: Details): void {
  const { path, hit, ads } = state.url;
  httpRequest(path + (kind === 5 ? hit : ads), { app_name: cst.AppConst.BMS_APP_NAME, ...details });
}
