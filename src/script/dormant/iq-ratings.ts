import { randomInt } from '../common/device.ts';

/** Order of the `ABILITIES` on the IQ chart, clockwise from the top. */
export const CHART_ORDER = [0, 6, 7, 2, 3, 1, 4, 5];

/** Names of the abilities that the IQ test rates. */
export const ABILITIES = ['推理', '记数字', '想象', '理解', '记细节', '观察', '判断', '共情'];

/** Texts about each ability, for players who are good at it. */
export const ABILITY_TEXTS = [
  ['侦探看见你都想转行，\n你连谁偷吃零食都推得出', '线索到了你手里，\n自己就排好了队', '你一皱眉，凶手就想自首'],
  ['圆周率见了你都得绕着走', '别人记密码靠本子，\n本子记密码靠你', '你数过的羊，\n到现在还记得自己几号'],
  ['你的脑洞太大，\n快递都能从里面发货', '你反应快得连影子都要跑步跟'],
  ['说明书看见你，自觉闭上了嘴', '老师刚说“上课”，\n你已经听懂了下课'],
  ['别人看热闹，\n你连热闹穿几号鞋都记得'],
  [
    '蚂蚁从你面前走过，\n都得先整理一下发型',
    '找不同的图见了你，\n主动交代了全部不同',
    '你的眼睛自带放大镜，\n还不用擦',
  ],
  ['硬币落地之前，\n先问了问你的意见', '你的第六感，\n比别人前五个加起来还准', '选择题看到你，\n紧张得只剩一个选项'],
  ['你一句“我懂”，\n隔壁的猫都哭了', '别人的心事到你这里，\n都想住下来'],
];

/** Number of high, middle and low ratings, by the highest level that the player has solved. */
const RATING_COUNTS: [level: number, high: number, middle: number, low: number][] = [
  [40, 8, 0, 0],
  [29, 7, 1, 0],
  [16, 6, 1, 1],
  [7, 5, 2, 1],
  [0, 4, 2, 2],
];

/** Returns a random rating from 1 to 9 for each ability. */
export function rateAbilities(level: number): number[] {
  const [, ...counts] = RATING_COUNTS.find(([from]) => level >= from) ?? RATING_COUNTS[RATING_COUNTS.length - 1];
  const left = { high: counts[0], middle: counts[1], low: counts[2] };
  const ratings: number[] = [];
  const waiting = [...CHART_ORDER];
  while (waiting.length) {
    for (const [kind, lowest] of [
      ['low', 1],
      ['high', 7],
      ['middle', 4],
    ] as const) {
      const ability = left[kind] > 0 ? waiting.shift() : undefined;
      if (ability === undefined) continue;
      left[kind]--;
      ratings[ability] = randomInt(lowest, lowest + 2);
    }
  }
  return ratings;
}

/** Returns the indices of the three best abilities, the best one last. */
export function bestAbilities(ratings: readonly number[]): number[] {
  const picked: number[] = [];
  for (const value of [...ratings].sort((a, b) => a - b).slice(-3)) {
    picked.push(ratings.findIndex((rating, ability) => rating === value && !picked.includes(ability)));
  }
  return picked;
}

export const chartPoint = (ability: number, rating: number): readonly [number, number] => {
  const angle = (CHART_ORDER.indexOf(ability) * Math.PI) / 4;
  return [Math.sin(angle) * rating * 21, Math.cos(angle) * rating * 21];
};
