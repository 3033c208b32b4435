import type { Box } from './Box.ts';
import { actorType, pType } from './define/GameDefine.ts';
import type { Umbrella } from './Umbrella.ts';

/** Why she is lost. */
export function whyShe(box: Box, liquid: pType, all: readonly Box[]): string {
  if (box.isDisguised) {
    const isTwin = all.some((one) => one.actor === actorType.man && !one.isDisguised);
    return isTwin ? '怪兽服里也是她！' : '穿怪兽服的是她！';
  }
  switch (liquid) {
    case pType.火:
      return box.umbrella ? '伞挡不住岩浆' : '岩浆烫到她了';
    case pType.冰:
      return box.canBeLit ? '没生火，她冻僵了' : '冰水把她冻僵了';
    case pType.毒:
      return box.hasGas ? '沼气碰火就炸' : '炸药就在她旁边';
    default:
      return '石头把她压扁了';
  }
}

const whySpared = (liquid: pType, umbrella: Umbrella | null = null): string =>
  liquid === pType.毒 ? '没有火，炸不了' : umbrella ? '他打着伞，淋不着' : '他烤着火，冻不住';

/** Why a monster that something has reached is still there. */
export const whyNotHe = ({ actType, umbrella }: Box): string => `${whySpared(actType, umbrella)}\n反把他惹恼了`;

/** Why nothing can beat a monster any more, whatever still comes to him. */
export function whyNever({ isDisguised }: Box, coming: pType): string {
  if (isDisguised) return '她是怪兽装的！';
  return coming === pType.无 ? '流不到这儿了' : whySpared(coming);
}
