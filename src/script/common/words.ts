import { random } from '../../engine/clock.ts';

export const pick = <T>(all: readonly T[]): T => all[Math.floor(random() * all.length)];

/** For a level that had been cleared before. */
export const replayWord = [
  '又来啦？这关都认得你了。',
  '老朋友上门，题目给你倒茶。',
  '才华横溢，地板都湿了！',
  '这关见了你，主动让路。',
  '聪明人都爱回头看看，比如你！',
  '一切尽在掌握之中！',
  '活到老，玩到老！',
  '熟能生巧，巧能生笑。',
  '闭着眼睛都会？先别闭，下面还有。',
];

// In the following, X is a level or a number of levels, n the levels still to pass, m what is gained.

export const lvDifficultyWord = [
  '再过X关，头脑风暴就要登陆！',
  '再过X关，题目要耍花招了！',
  '第X关，答案藏得特别好！',
  '第X关，想歪了才做得对！',
  '第X关，脑洞要开大一号！',
  '第X关，别信第一眼！',
];
export const nextLvDifficultyWord = [
  '下一关，头脑风暴登陆，站稳！',
  '下一关，脑子得拐两个弯！',
  '下一关，题目要耍花招了！',
  '下一关，别信第一眼！',
  '下一关，脑洞要开大一号！',
  '下一关，答案藏得特别好！',
];
export const difficultyLvSuccessWord = ['题目的花招，被你看穿了！', '拐了两个弯，你一点没晕！'];
export const treasureWord = ['再闯n关，可得钥匙礼包！'];
export const upgradeTipsWord = ['再过n关，可升级【m】', '还差n关，可升级【m】', '再闯n关，可升级【m】'];
export const upgradeRoomTipsWord = ['再过n关，可升级学校【m】', '还差n关，可升级学校【m】', '再闯n关，可升级学校【m】'];
export const getTipsWord = ['再过n关，可招募【m】', '还差n关，可招募【m】', '再闯n关，可招募【m】'];

export const promise = (lines: readonly string[], levels: number, name = ''): string =>
  pick(lines).replace('n', String(levels)).replace('m', name);
