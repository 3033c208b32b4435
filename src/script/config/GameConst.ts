import { PlanfromConst } from './ProjectConst.ts';

/** Constants whose values are their names, behind a prefix where one is given. */
const named = <N extends string, P extends string = ''>(names: readonly N[], prefix: P = '' as P) =>
  Object.fromEntries(names.map((name) => [name, prefix + name])) as { readonly [K in N]: `${P}${K}` };

export const GameConst = {
  /** Who the running build is to the game service; start-up puts in its channel's. */
  AppConst: PlanfromConst.DEV,

  CommonEvent: named([
    'FIRST_END_OP',
    'TOFU_SHOW',
    'TOFU_JUMP',
    'IQ_QST_TAP',
    'LV_BOOK_TAP',
    'UI_AB_TAP',
    'SHOW_LV_TIPS',
    'LV_START',
    'LV_END',
    'LV_END_DATA_PHASE',
    'CHECK_FIRST_PASS_COMPLETE',
    'UISHOW',
    'UIHIDE',
    'IQ_QST_SHOW_ANSWER',
    'SPY_QST_SHOW_ANSWER',
    'LV_BOOK_SHOW_ANSWER',
    'DEAD_QST_ANSWER_RIGHT',
    'REDPACK',
    'DEAD_QST',
    'SRV_GUIDE',
    'SOV_IN',
    'SOV_FIN',
    'TIPSCARD',
    'PLAYRR_ACTION',
  ]),

  ResPath: {
    QTT_COIN_GET: 'velto_kfw/prefab/around/cogito_qttCoinGet',
    GOLD_FLY: 'velto_kfw/prefab/around/cogito_goldFlyNode',
    AD_BLOCK: 'velto_kfw/prefab/around/cogito_adBlock',
    RANK_HEAD: 'velto_kfw/texture/head',
  },

  Url: {
    BMS_LAUNCH_CONFIG: '/common/config/info',
    BMS_SHARE_CONFIG: '/common/game/share_list',
    BMS_TOFU_CONFIG: '/common/game/ads',
    BMS_SIGN_IN_WX: '/common/session/sign_in',
    BMS_SIGN_IN_BD: '/common/baidu/sign_in',
    BMS_SIGN_IN_QQ: '/common/qqminiapp/sign_in',
    BMS_SIGN_IN_QTT: '/common/qutoutiao/sign_in',
    BMS_SHARE_SHOW: '/statistics/share/show',
    BMS_LOGIN_LOG: '/statistics/login_log',
    BMS_GAME: '/statistics/game',
    BMS_AD_SHOW: '/statistics/ad/show',
    BMS_AD_HIT: '/statistics/ad/hit',
    BMS_HINT: '/statistics/hint',
    BMS_IP_IS_ENABLE: '/common/ip/is_enable',
    DECODE_DATA: '/common/wechat/decode_data',
    SET_ARCHIVE: '/common/archive/save',
    GET_ARCHIVE: '/common/archive/info',
    GET_DATE: '/common/common/time',
  },

  /** Some channels know a type by its place in this list. */
  VideoADType: named(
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
    ],
    'VAD_',
  ),
  BannerADType: named(['NORMAL', 'GAME_PLAYING', 'LV_END', 'LV_TIPS', 'SHOP', 'SKIP', 'SUCCEED', 'TREASURE'], 'BAD_'),
  GuideType: named(['BAR'], 'GUT_'),
  InsertADType: named(['NORMAL'], 'IAD_'),
  GameboxADType: named(['NORMAL'], 'GAD_'),
  SplashADType: named(['NORMAL'], 'SAD_'),
  FeedADType: named(['NORMAL'], 'FAD_'),
  PasterADType: named(['LV_TIPS', 'QTT_COIN_GET', 'SHOP', 'SKIP', 'TREASURE'], 'PAD_'),

  /** Why something is shared. */
  ShareGroupType: named(['TIPS_KEY', 'RED_PACK'], 'SGT_'),
  RedbagShowType: named(['COIN', 'INFO', 'LEVEL'], 'RST_'),
  QttCoinGetType: named(['COIN', 'LEVEL'], 'QCT_'),
  AcceleType: named(['SHAKE', 'HANDSTAND', 'SIDE_LIE_TOWARD_RIGHT', 'ADOWN', 'FRONT', 'THROW']),
};

type Values<T> = T[keyof T];
export type VideoADType = Values<typeof GameConst.VideoADType>;
export type BannerADType = Values<typeof GameConst.BannerADType>;
export type GuideType = Values<typeof GameConst.GuideType>;
export type InsertADType = Values<typeof GameConst.InsertADType>;
export type SplashADType = Values<typeof GameConst.SplashADType>;
export type FeedADType = Values<typeof GameConst.FeedADType> | Values<typeof GameConst.PasterADType>;
export type ShareGroupType = Values<typeof GameConst.ShareGroupType>;
export type AcceleType = Values<typeof GameConst.AcceleType>;

export { GameConst as cst };
