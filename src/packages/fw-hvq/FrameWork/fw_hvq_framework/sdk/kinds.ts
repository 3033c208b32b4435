/** Returns an object that maps each name to itself, with an optional prefix. */
export const makeConstants = <N extends string, P extends string = ''>(names: readonly N[], prefix: P = '' as P) =>
  Object.fromEntries(names.map((name) => [name, prefix + name])) as { readonly [K in N]: `${P}${K}` };

/** Types of ads, shares and gestures. */
export const kinds = {
  /** Don't change the order, because one platform identifies a type by its index. */
  VideoADType: makeConstants(
    [
      'NORMAL',
      'REDBAG',
      'START_GET_KEY',
      'START_GET_ROLE',
      'TASK_VIDEO_GET_KEY',
      'SHOP',
      'QTT_COIN_GET',
      'GAME_TIPS',
      'GAME_GET_KEY',
      'GAME_GET_ANSWER',
      'GAME_GET_ROLE',
      'TIPS_GET_KEY',
      'SKIP_GET_KEY',
      'TREASURE',
      'SUCCEED_GEY_KEY',
      'SUCCEED_WONDERFUL_BOX',
      'SUCCEED_VIDEO_GET_KEY',
      'SIGNIN_DOUBLE_GET',
      'SIGNIN_DIRECTELY_GET',
      'TIPS_GUID_OPEN',
      'NEW_GAME_UNLOCK_GUID_TOUNLOCK',
      'TIPS_GET_ANSWER2',
      'CBTX',
    ],
    'VAD_',
  ),
  BannerADType: makeConstants(
    ['NORMAL', 'GAME_PLAYING', 'LV_END', 'LV_TIPS', 'SHOP', 'SKIP', 'SUCCEED', 'TREASURE', 'CBTX'],
    'BAD_',
  ),
  GuideType: makeConstants(['BAR'], 'GUT_'),
  InsertADType: makeConstants(['NORMAL', 'CBTX'], 'IAD_'),
  GameboxADType: makeConstants(['NORMAL'], 'GAD_'),
  SplashADType: makeConstants(['NORMAL'], 'SAD_'),
  FeedADType: makeConstants(['NORMAL'], 'FAD_'),
  PasterADType: makeConstants(['LV_TIPS', 'QTT_COIN_GET', 'SHOP', 'SKIP', 'TREASURE'], 'PAD_'),

  /** What players get for sharing. */
  ShareGroupType: makeConstants(['TIPS_KEY', 'RED_PACK'], 'SGT_'),
  AcceleType: makeConstants(['SHAKE', 'HANDSTAND', 'SIDE_LIE_TOWARD_RIGHT', 'ADOWN', 'FRONT', 'THROW']),
};

type Values<T> = T[keyof T];
export type VideoADType = Values<typeof kinds.VideoADType>;
export type BannerADType = Values<typeof kinds.BannerADType>;
export type GuideType = Values<typeof kinds.GuideType>;
export type InsertADType = Values<typeof kinds.InsertADType>;
export type SplashADType = Values<typeof kinds.SplashADType>;
export type FeedADType = Values<typeof kinds.FeedADType> | Values<typeof kinds.PasterADType>;
export type ShareGroupType = Values<typeof kinds.ShareGroupType>;
export type AcceleType = Values<typeof kinds.AcceleType>;
