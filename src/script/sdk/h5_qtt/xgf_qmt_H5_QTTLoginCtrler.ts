import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { ILoginCtrler, LoginRecord } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { cst } from '../../config/GameConst.ts';
import { browser } from '../browser.ts';

/** Logs in with the ticket from the page's URL. */
export class H5_QTTLoginCtrler implements ILoginCtrler {
  login(done: (record?: LoginRecord) => void): void {
    const ticket = new browser.URLSearchParams(browser.location?.search).get('ticket');
    if (!ticket) {
      done();
      return;
    }
    const query = { app_name: cst.AppConst.BMS_APP_NAME, ticket };
    const onAnswer = (answer: unknown) => done((answer as { data?: LoginRecord } | null)?.data);
    fw.net.httpPost(cst.Url.BMS_SIGN_IN_QTT, query, onAnswer, () => done());
  }
}
