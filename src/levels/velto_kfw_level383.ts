import { node } from '../engine/bindings.ts';
import { ALL, dropLevel } from './forms/drop.ts';
import { onWag } from './forms/gestures.ts';
import { floor } from './forms/places.ts';
import { VainHeldLevel } from './forms/posture.ts';
import { hidden, thing } from './forms/scene.ts';

/** Shaken, it drops what it took. */
export class velto_kfw_level383 extends VainHeldLevel {
  protected readonly rule = { drag: ALL, onto: ['mouse'], answer: null };
  mouse = node();
  loot = node();
  protected readonly gesture = 'SHAKE';

  override onLoad(): void {
    super.onLoad();
    onWag(this.mouse, () => this.onBtn({}, 9));
  }

  protected eggOpenAniamtion(): void {
    this.loot.active = true;
    this.after(0.5, () => this.tickBy(this.mouse, 190, -40));
  }
}

export default dropLevel(
  velto_kfw_level383,
  {
    ask: '老鼠偷吃了大米，\n让它交出来！',
    hint: '吃进去的，能抖出来。',
    answer: '摇一摇手机，老鼠就把大米抖出来了。',
    praise: '人赃并获，饭碗保住了！',
  },
  [
    thing('jar', [225, -130], 'own/bowl-empty', 180),
    {
      name: 'mouse',
      at: [0, 20],
      size: [300, 300],
      children: [thing('thief', [0, 0], 'mouse', 300), hidden(thing('loot', [-84, -86], 'cooked-rice', 120))],
    },
  ],
  [floor(-90)],
);
