import type { Box } from './Box.ts';
import { pType } from './define/GameDefine.ts';

export function girlDeathReason(box: Box, liquid: pType): string {
  if (liquid === pType.火) return '岩浆烫到她了';
  if (liquid === pType.毒) return '沼气碰火就炸';
  return box.canBeLit ? '没生火，她冻僵了' : '冰水把她冻僵了';
}

export const monsterSurvivalReason = ({ actType }: Box): string =>
  `${actType === pType.毒 ? '没有火，炸不了' : '他烤着火，冻不住'}\n反把他惹恼了`;
