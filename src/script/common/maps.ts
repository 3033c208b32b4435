import type { DisplayLevel, LevelId } from './levels.ts';

const range = (step: number, from: number, to: number): number[] =>
  Array.from({ length: (to - from) / step + 1 }, (_, i) => from + i * step);

const NO_TREASURE = [58, 318, 368, 378];

/** Levels that give a treasure chest when they are solved. */
export const treasureMap: readonly DisplayLevel[] = [
  4,
  14,
  ...range(10, 28, 598).filter((level) => !NO_TREASURE.includes(level)),
];

/** Levels that the game announces as hard. */
export const difficultyMap: readonly DisplayLevel[] = [10, 21, 36, ...range(20, 56, 596)];

/** Levels in which native apps hide the ad buttons at the bottom, to make room. */
export const hideBottomBanner: readonly LevelId[] = [
  2, 7, 11, 14, 18, 21, 22, 23, 24, 25, 30, 35, 39, 44, 51, 55, 58, 60, 62, 63, 64, 65, 66, 67, 68, 69, 70, 71, 72, 82,
  83, 84, 85, 86, 87, 89, 90, 99, 101, 102, 103, 104, 105, 108, 110, 111, 112, 121, 122, 123, 124, 125, 126, 127, 128,
  129, 130, 131, 132, 133, 134, 135, 148, 149, 150, 151, 158, 159, 160, 161, 162, 163, 164, 165, 166, 167, 168, 184,
  170, 176, 181, 182, 183, 185, 186, 218, 219, 220, 221, 222, 223, 239, 240, 242, 249, 250, 277, 280, 281, 282, 283,
  284, 306, 308, 319, 320, 347, 350, 364, 365, 366, 367, 368, 369, 370, 377, 384, 385, 386, 402, 403, 409, 411, 412,
  419, 434, 435, 436, 437, 438, 439, 440, 441, 445, 453, 454, 455, 463, 464, 465, 466, 469, 470, 471, 472, 473, 491,
  500, 501, 502, 503, 504, 505, 526, 529, 530, 531, 532, 533, 553, 554, 555, 556, 557, 570, 571, 576, 577, 578, 579,
  595, 607, 609, 613, 614,
];

const CHAPTERS = `
  敏而好学 大智若愚 崭露头角 游刃有余 得心应手 学霸大脑 出类拔萃 见多识广 足智多谋 运筹帷幄
  才华横溢 才高八斗 鹤立鸡群 高居榜前 绝顶聪明 才华盖世 高人一等 学富五车 超群绝伦 头脑超人
  身经百战 神机妙算 出神入化 举世无敌 首屈一指 至高无上 风华绝代 独占鳌头 最强头脑 盖世神人
`;
const levelNameList = CHAPTERS.trim().split(/\s+/);

export const getLevelSubName = (chapter: number): string => levelNameList[chapter];
