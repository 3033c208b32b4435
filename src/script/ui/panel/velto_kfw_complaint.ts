import { node, part } from '../../../engine/bindings.ts';
import { EditBox } from '../../../engine/edit-box.ts';
import { toast } from '../toast.ts';
import { PanelBase } from './PanelBase.ts';

/** Takes complaints and suggestions, and thanks for them. */
export class velto_kfw_complaint extends PanelBase {
  m_complaintEditBox = part(EditBox);
  hint = node('feedbackHint');

  override update(): void {
    const { focused, string } = this.m_complaintEditBox;
    this.hint.active = !focused && !string;
  }

  onBtnClose(): void {
    this.playBtnSound();
    this.node.destroy();
  }

  onBtnCommit(): void {
    this.playBtnSound();
    if (!this.m_complaintEditBox.string) {
      toast('抱歉，需要写点什么我才能知道您要反馈什么哦。');
      return;
    }
    this.onBtnClose();
    toast('提交成功，感谢您的反馈！我们会尽快处理。');
  }
}
