import { common } from '../velto_kfw_Common.ts';

export enum LvTipKind {
  HARD = 1,
  TREASURE,
  TITLE,
  SCHOOL,
  STUDENT,
}

/** What waits at which display level, in the order in which a player meets it. */
export function milestones(): [level: number, kind: LvTipKind][] {
  const { difficultyMap, treasureMap, growthLineCommon } = common;
  const all: [levels: readonly number[], kind: LvTipKind][] = [
    [difficultyMap, LvTipKind.HARD],
    [treasureMap, LvTipKind.TREASURE],
    [growthLineCommon.growthLineLv, LvTipKind.TITLE],
    [growthLineCommon.growthLineRoomLv, LvTipKind.SCHOOL],
    [growthLineCommon.getStudentAllAppearLevelArr(), LvTipKind.STUDENT],
  ];
  return all
    .flatMap(([levels, kind]) => levels.map((level): [number, LvTipKind] => [level, kind]))
    .sort(([a], [b]) => a - b);
}
