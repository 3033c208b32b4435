import { ORANGE } from '../../../../kit.ts';
import { resultView, way } from '../../../result.ts';

export default resultView('恭喜通关', ORANGE, '观看视频', [
  way('btnGoOn', [-3, -303], '下一关', 'onBtnGoOn'),
  way('btnCancel', [-3, -303], '不了', 'onBtnCancel'),
]);
