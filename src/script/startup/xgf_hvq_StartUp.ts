import { node } from '../../engine/bindings.ts';
import { Component } from '../../engine/component.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { PlanfromConst } from '../config/ProjectConst.ts';
import { BUILD } from './channels.ts';
import { StartUpMgr } from './xgf_hvq_StartUpMgr.ts';

/** Stands on the first scene. Every way between scenes leads through it, but the game starts only once. */
export class xgf_hvq_StartUp extends Component {
  titleTekra = node();
  warmTips = node();
  /** Use the release address of the game service. */
  releaseMode = import.meta.env.PROD;
  /** As which build a browser presents itself to the game service. */
  bmsPlatformForDebug: keyof typeof PlanfromConst = 'DEV';
  CustomPlatform = BUILD;

  override onLoad(): void {
    this.warmTips.active = false;
    this.titleTekra.active = true;
    StartUpMgr.Instance.init(this);
    this.warmTips.active = fw.isANDROID_OPPO || fw.isANDROID_VIVO || fw.isANDROID_XIAOMI;
  }
}
