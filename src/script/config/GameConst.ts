import { kinds, makeConstants } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/kinds.ts';
import { PlanfromConst } from './ProjectConst.ts';

const GameConst = {
  /** App name and version for the game service. Start-up code sets the values of the current platform. */
  AppConst: PlanfromConst.DEV,

  CommonEvent: makeConstants([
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

  ...kinds,
  RedbagShowType: makeConstants(['COIN', 'INFO', 'LEVEL'], 'RST_'),
  QttCoinGetType: makeConstants(['COIN', 'LEVEL'], 'QCT_'),
};

export type * from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/kinds.ts';
export { GameConst as cst };
