import { guideType } from './GameDefine.ts';
import type { Plan } from './plan.ts';

/** Returns the guide steps in which the player uses a pin or room. */
export function guideFieldsOf(name: string, { guide, pins }: Plan) {
  const own = guide.flatMap((step, i) => {
    const [key, how] = step.split(' ');
    if (key !== name) return [];
    const type = how === 'in' ? guideType.in : guideType.out;
    return [{ tag: i + 1, type: key in pins ? type : guideType.click }];
  });
  return {
    guideTag: own[0]?.tag ?? 0,
    guideType: own[0]?.type ?? guideType.out,
    guideTags: own.slice(1).map(({ tag }) => tag),
    guideTypes: own.slice(1).map(({ type }) => type),
  };
}
