/** The dialog that a mini-game shows if the phone or the app lacks something that the game needs. */
export const TOO_OLD = {
  title: '打不开游戏',
  content: '这个版本太旧，跑不动这个游戏。请更新应用，再来一次。',
  showCancel: false,
};
