/** Ids of views. Each id is the prefab's path and also the event that opens the view. */
export const UIDefine = {
  Result: 'cbtx/prefabs/ui/result/ResultView',
  ResultFail: 'cbtx/prefabs/ui/result/ResultFailView',
  Tips_GetKey: 'cbtx/prefabs/ui/tips/Tips_GetKey',
  Tips_SkipLevel: 'cbtx/prefabs/ui/tips/Tips_SkipLevel',
  Tips_FloatText: 'cbtx/prefabs/ui/tips/Tips_FloatText',
  Tips_Email: 'cbtx/prefabs/ui/tips/Tips_Email',
  BoxReward: 'cbtx/prefabs/ui/boxreward/BoxReward',
  Skin: 'cbtx/prefabs/ui/skin/Skin',
  SkinReward: 'cbtx/prefabs/ui/skin/SkinReward',
  /** Dark background behind a view. */
  CommonBackGround: 'cbtx/prefabs/ui/common/bg',
} as const;

export enum eUILayer {
  Scene,
  MainUI,
  Default,
  Panel,
  Reward,
  Effect,
  Tips,
  Skin,
  Max,
}

export enum eUITramform {
  None,
  Scale,
}
