import type { Label } from '../../../engine/label.ts';
import { pieces, textWidth, wrap } from '../../../engine/look/text.ts';
import { loadData, resourceExists } from '../../../engine/resources.ts';
import type { LevelPrefab, Words } from '../../../levels/forms/scene.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { spend } from '../../common/keys.ts';
import { levelPath } from '../../common/levels.ts';
import { cheer, Prize } from '../../common/prize.ts';
import { setLevelMap } from '../../common/progress.ts';

export type Help = Pick<Words, 'hint' | 'answer' | 'praise'>;

const SOON = '敬请期待';
/** Numbers without a level share one text. */
const NONE: Help = { hint: SOON, answer: SOON, praise: SOON };
/** Stands in for help that could not be fetched. */
const LOST: Help = { hint: '', answer: '', praise: '' };

/** Levels whose answer is a picture; so are the drawing levels, 763 to 820. */
const PICTURED = '5 97 114 175 217 228 265 267 270 272 273 275 373 397 399 400 402 403 409 665 667 714 737 739'
  .split(' ')
  .map(Number);
const PRAISES = new Map([
  [5, '5'],
  [18, '18_1'],
  [22, '22_1'],
  [23, '23_1'],
  [228, '228'],
  [238, '238'],
]);

const PAUSE = /[，。！？：；、…,.!?:;]['"’”』」》】）)]*$/;

const path = (name: string | number): string => `velto_kfw/prefab/tip/velto_kfw_tip${name}`;

export function answerPicture(id: number): string | null {
  if (!PICTURED.includes(id) && (id < 763 || id > 820)) return null;
  return path(id === 175 ? '175_1' : id);
}

export function praisePicture(id: number): string | null {
  const name = PRAISES.get(id);
  return name ? path(name) : null;
}

/** The display level being played. */
export const level = (): number => fw.cls.lvIndex.currentLevel;

/** The id of the level being played; tables of help count from 0, one below it. */
export const levelId = (): number => setLevelMap(level() - 1);

/** The hint, or the picture of the answer; then the answer in words. */
export type Stage = 1 | 2;

const unlocked = (stage: Stage) => (stage === 1 ? fw.lsd.unlockTips1Lv : fw.lsd.unlockTips2Lv);

export const hasHelp = (stage: Stage, id = levelId()): boolean =>
  unlocked(stage).value[id - 1] === 1 || (stage === 1 && hasHelp(2, id));

/** Keeps that help was told, for good; the answer comes with the hint. */
export function unlockHelp(stage: Stage, id = levelId()): void {
  for (const one of stage === 1 ? ([1] as const) : ([1, 2] as const)) {
    unlocked(one).value[id - 1] = 1;
    unlocked(one).update();
  }
}

/** Whether there is nothing left to tell of the level. */
export const isTold = (id = levelId()): boolean => hasHelp(answerPicture(id) ? 1 : 2, id);

/** Help for a video that was watched. Who has bought it meanwhile gets the key back. */
export function earnHelp(stage: Stage, id: number): void {
  if (isTold(id) || hasHelp(stage, id)) cheer(new Prize(1));
  else unlockHelp(stage, id);
}

export const buyHelp = (stage: Stage, reason: string): boolean => spend(1, reason, () => unlockHelp(stage));

/** Two lines that part where the sentence pauses, if it does so near its middle. */
function atPause(text: string, size: number, width: number): string[] | null {
  const whole = textWidth(text, size);
  let first = '';
  let best: string[] | null = null;
  let longest = Math.min(width, whole * 0.7);
  for (const piece of pieces(text)) {
    first += piece;
    const rest = text.slice(first.length);
    const longer = Math.max(textWidth(first, size), textWidth(rest, size));
    if (!PAUSE.test(piece) || longer > longest) continue;
    longest = longer;
    best = [first, rest.trimStart()];
  }
  return best;
}

/** Writes a text in lines of about the same length, so that no word is left alone on the last. */
export function write(label: Label, text: string): void {
  const { size = 44, width = 580 } = label.look;
  const lines = (room: number) => wrap(text, size, room);
  const { length } = lines(width);
  let room = width;
  while (room > 2 * size && lines(room - size / 2).length === length) room -= size / 2;
  const parted = length === 2 && !text.includes('\n') && atPause(text, size, width);
  label.string = (parted || lines(room)).join('\n');
}

/** What a level's own file says; the answer comes with the next step. */
export function readHelp(id: number, done: (help: Help) => void): void {
  const path = levelPath(id);
  loadData<LevelPrefab>(path, (error, level) => {
    if (error && resourceExists(path)) done(LOST);
    else done(level?.words ?? NONE);
  });
}
