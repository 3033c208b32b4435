import { AppConst } from '../../../config/ProjectConst.ts';
import { runtime } from '../../../sdk/wx/runtime.ts';
import { SOVHandler } from './xgf_hvq_SOVHandler.ts';

/** WeChat has a menu of its own from which the game can be shared at any time. */
export class SOVHandler_Wx extends SOVHandler {
  constructor() {
    super();
    const wx = runtime();
    const content = () => this._getRandomConfig();
    if (AppConst.ALD_SDK_ID) wx.aldOnShareAppMessage?.(content);
    else wx.onShareAppMessage?.(content);
    wx.updateShareMenu?.({ withShareTicket: true });
  }
}
