import { node } from '../engine/bindings.ts';
import { ButtonLevel } from './forms/options.ts';
import { onRubOut } from './forms/rub.ts';
import { level, thing } from './forms/scene.ts';

export class velto_kfw_level41 extends ButtonLevel {
  smokeNode = node();

  override onLoad(): void {
    onRubOut(
      this.smokeNode,
      () => this.solve(),
      () => this.only1,
    );
  }
}

export default level(
  velto_kfw_level41,
  {
    ask: '这里禁止吸烟！怎么办？',
    hint: '有只手就够了。',
    answer: '用手指来回擦那支烟，直到它消失。',
    praise: '空气清新了，肺给你发来感谢信。',
  },
  [thing('sign', [0, 290], 'no-smoking', 190), thing('smoke', [0, -60], 'cigarette', 440)],
);
