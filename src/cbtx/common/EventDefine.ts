export const UIEvent = { RegisterRemind: 'UIEvent_RegisterRemind' } as const;

export const Player = {
  Login: 'Player_Login',
  Offline: 'Player_Offline',
  SecondDayLogin: 'Player_SecondDayLogin',
} as const;

export const Application = { OnShow: 'Application_OnShow', OnHide: 'Application_OnHide' } as const;

export const GameLogEvent = {
  GameLog: 'GameLogEvent_GameLog',
  GameLogNew: 'GameLogEvent_GameLogNew',
  GameMoneyFLowLog: 'GameLogEvent_GameMoneyFLowLog',
  GameAdGainLog: 'GameLogEvent_GameAdGainLog',
  GameAdPath: 'GameLogEvent_GameAdPath',
  GameBtnVideoShow: 'GameLogEvent_GameBtnVideoShow',
} as const;

export const Game = {
  SkinIDChange: 'Game_SkinIDChange',
  ItemNumChange: 'Game_ItemNumChange',
  KeyNumChange: 'Game_KeyNumChange',
  NextLevel: 'Game_NextLevel',
  Begun: 'Game_Begun',
} as const;

export const Sound = { Button: 'Sound_Button' } as const;
