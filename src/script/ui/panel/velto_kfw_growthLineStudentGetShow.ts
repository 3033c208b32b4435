import { director } from '../../../engine/events.ts';
import { common } from '../../velto_kfw_Common.ts';
import { KeptGainPanel } from './GainPanel.ts';
import { studentPicture } from './growth-pictures.ts';

/** A new student. */
export class velto_kfw_growthLineStudentGetShow extends KeptGainPanel {
  /** Closing sends the student to its seat. */
  m_closeShowGetAnimationFlag = false;

  initData(studentId: number, openByGame = false): void {
    this.openedBy(openByGame);
    const student = common.growthLineCommon.getStudentInfoByStudentId(studentId);
    if (!student) return;
    this.picture.look = studentPicture(student.img, this.picture.node.width);
    this.titleLabel.string = student.name;
    this.subLabel.string = student.name2;
  }

  override btnClick_close(): void {
    super.btnClick_close();
    if (this.m_closeShowGetAnimationFlag) director.emit('velto_kfw_onGrowthLineStudentNodeShowGetAnimation');
  }
}
