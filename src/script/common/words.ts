import { random } from '../../engine/clock.ts';

export const pickRandom = <T>(all: readonly T[]): T => all[Math.floor(random() * all.length)];

/** Sayings for the success panel. */
export const replayWord = [
  '重复的事情用心做,你就是赢家。',
  '只要肯下苦功,就能获得成功。',
  '好玩你就多玩点！',
  '人傻不能怨社会！而要反复锻炼!',
  '聪明人一定是很酷的,比如我和你!',
  '你的才华已横溢,现满地都是水！',
  '一切尽在掌握之中！',
  '活到老，玩到老！',
  '简单的事情重复做，你就是专家',
];

// In the texts below, X and n are replaced by numbers, and m by a name.

export const lvDifficultyWord = [
  '再过X关，将迎来脑力风暴，准备!',
  '再过X关，迎来高难度关卡!',
  '第X关，需要高智商,才能闯过!',
  '第X关,玩过都说难!',
  '第X关脑洞真大!',
  '第X关,仅有2%人能过!',
];
export const nextLvDifficultyWord = [
  '下一关迎来脑力风暴,请准备!',
  '下一关迎来高难度关卡,请准备!',
  '下一关需要高智商,准备好了吗?',
  '下一关，大家都说难，请准备!',
  '下一关，大家都说脑洞真大!',
  '下一关，仅有2%人能过!请准备!',
];
export const difficultyLvSuccessWord = ['恭喜你闯过高难度关卡!', '恭喜你通过高难度关卡!'];
export const treasureWord = ['再闯n关，可得钥匙礼包!'];
export const upgradeTipsWord = ['再过n关，可升级【m】', '还差n关，可升级【m】', '再闯n关，可升级【m】'];
export const upgradeRoomTipsWord = ['再过n关，可升级学校【m】', '还差n关，可升级学校【m】', '再闯n关，可升级学校【m】'];
export const getTipsWord = ['再过n关，可招募【m】', '还差n关，可招募【m】', '再闯n关，可招募【m】'];

export const milestoneLine = (lines: readonly string[], levels: number, name = ''): string =>
  pickRandom(lines).replace('n', String(levels)).replace('m', name);
