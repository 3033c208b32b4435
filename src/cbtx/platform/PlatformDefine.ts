export enum ePlatformId {
  None,
  Wechat,
  ByteDance,
  Android_ZiJia,
  OPPO,
  VIVO,
}

export enum eServerId {
  None,
  Lumo,
}
