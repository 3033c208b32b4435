import { resourcesIn } from '../../../engine/resources.ts';

/** What flows: nothing, fire, ice, poison. */
export enum pType {
  无,
  火,
  冰,
  毒,
}

export enum actorType {
  no,
  man,
  monster,
}

/** What a step of the guide asks for: pull a pin out, tap a fire, push a pin in. */
export enum guideType {
  out = 1,
  click,
  in,
}

export const Common = {
  StartFullAd: 5,
  SpaceFullAd: 5,
  /** Up to this level only the pin of the next step moves. */
  ForceLevel: 4,
};

export const LEVELS = 'cbtx/prefabs/level/release/Level';

/** As many levels as there are. */
export const MAXLEVEL = resourcesIn(LEVELS).length;
