import { moveToX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Rect } from '../engine/geometry.ts';
import { screen } from '../engine/screen.ts';
import { openSides } from './forms/area.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { text, thing } from './forms/scene.ts';
import { fridge } from './forms/scenery.ts';

/** Whatever has left the screen no longer counts. */
export class velto_kfw_level662 extends DropLevel {
  protected readonly rule = { drag: ['sum'], onto: [] };
  face = node();

  protected override area(i: number): Rect {
    return openSides(this.bagArray[i]);
  }

  protected override released({ item }: Release): void {
    if (Math.abs(item.x + screen.width / 2) <= 50) {
      this.accept(item);
    }
    this.clickMusic();
  }

  /** No half sign looks in at the side. */
  protected override right(): void {
    this.relook(this.face, 'smiling-face-with-sunglasses');
    this.thing('sum').run(moveToX(0.2, -screen.width / 2 - 30));
    this.playRightAction();
  }
}

export default dropLevel(
  velto_kfw_level662,
  {
    ask: '如何让这算式成立？',
    hint: '有些数，不看也罢。',
    answer: '把算式往左拖出屏幕，只留下 5 = 5。',
    praise: '眼不见，数不烦。',
  },
  [text('sum', [0, 60], '7+6+5=5', 140)],
  [fridge(270, -420), thing('face', [0, -210], 'thinking-face', 230)],
  { tick: { by: 'sum', at: [430, 0] } },
);
