import { rotateBy } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { NodeData } from '../engine/scene-data.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onUpturn } from './forms/fingers.ts';
import { PostureLevel } from './forms/posture.ts';
import { optionLevel, tap, thing } from './forms/scene.ts';

/** Upside down, the third is the cleverest. */
export class velto_kfw_level48 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = 1;
  override rightId = 3;
  cards = nodes('btn');

  override onLoad(): void {
    super.onLoad();
    this.cards.forEach((card, i) => {
      const upturned = () => (i === this.rightId - 1 ? this.solve() : this.miss(i));
      onUpturn(card, upturned, () => this.only1);
    });
  }

  /** Nobody points at the lowest number who hasn't seen what it is upside down. */
  override onBtn(event: TouchEvent, data: string): void {
    if (this.only1 && sameData(data, this.rightId) && !this.posture.isStart) this.cards[2].run(rotateBy(0.4, 180));
    super.onBtn(event, data);
  }
}

const pupil = (data: number, x: number, look: string, points: string): NodeData =>
  thing(
    `btn${data}`,
    [x, 0],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box' }, size: [222, 380] },
        { look, size: [160, 160], at: [0, 80] },
        { look: { draw: 'text', lines: [points], size: 100 }, size: [222, 130], at: [0, -90] },
      ],
    },
    [222, 380],
    { click: tap('onBtn', data) },
  );

export default optionLevel(
  velto_kfw_level48,
  {
    ask: '看智商牌，谁最聪明？',
    hint: '换个角度，谁会变聪明？',
    answer: '倒过来看，66 就成了 99：点他。',
    praise: '66：倒着数，我第一！',
  },
  [pupil(1, -242, 'boy', '88'), pupil(2, 0, 'girl', '96'), pupil(3, 242, 'baby', '66')],
  { tick: [242, -290] },
);
