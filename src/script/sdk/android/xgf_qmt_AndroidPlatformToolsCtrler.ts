import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { callHost } from '../../common/hosts.ts';
import { PageTools } from '../PageTools.ts';

export class AndroidPlatformToolsCtrler extends PageTools {
  /** Two of the stores have a page of other games; which game was meant does not matter there. */
  jumpApp(): void {
    if (fw.isANDROID_OPPO) callHost('jumpLeisureSubject');
    if (fw.isANDROID_KS) callHost('showBox');
  }
}
