import { call, moveBy, repeat, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { showBy } from './forms/posture.ts';
import { hidden, thing } from './forms/scene.ts';

/** Shaken, a cola is a fountain. */
export class velto_kfw_level745 extends DropLevel {
  openNode = node('fountain');
  /** The bottle was shaken. */
  isShake = false;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'SHAKE', 0.2, () => {
      this.isShake = true;
    });
  }

  protected override movable(i: number): boolean {
    return i > 0 && i < 4;
  }

  protected override released(release: Release): void {
    if (release.i !== 0) super.released(release);
    else if (this.isShake) this.autoSolve();
    else this.clickMusic();
  }

  protected override right(): void {
    const [cap, , , , bottle] = this.bagArray;
    cap.run(spawn(moveBy(0.3, 300, 200), rotateBy(0.3, 360)));
    bottle.run(
      sequence(
        repeat(2, scaleTo(0.2, 1.2), scaleTo(0.2, 1)),
        call(() => {
          this.openNode.active = true;
          this.tickBy(bottle);
        }),
      ),
    );
  }
}

export default dropLevel(
  velto_kfw_level745,
  {
    ask: '女朋友想看喷泉，怎么办？',
    hint: '可乐瓶上写着“请勿摇晃”。',
    answer: '先摇一摇手机，再拨开可乐瓶盖。',
    praise: '这喷泉，还是可乐味的。',
  },
  ['item1', 'item2', 'item3', 'item4', 'item5', 'item6'],
  [
    hidden(thing('fountain', [-170, 290], 'fountain', 240)),
    thing('item6', [190, 140], 'girl', 260),
    thing(
      'item5',
      [-170, 10],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'path',
              d: 'M38 2 L62 2 L62 40 Q96 60 92 100 L88 190 Q88 198 80 198 L20 198 Q12 198 12 190 L8 100 Q4 60 38 40Z',
              view: [100, 200],
              fill: '#5b2e1f',
            },
            size: [170, 350],
          },
          { look: { draw: 'box', fill: '#e63946', radius: 6 }, size: [146, 86], at: [0, -36] },
          { look: { draw: 'text', lines: ['请勿摇晃'], size: 32, color: '#fff' }, size: [146, 60], at: [0, -36] },
        ],
      },
      [170, 350],
    ),
    thing('item1', [-170, 200], { draw: 'box', fill: '#e63946', radius: 10 }, [90, 52]),
    thing('item2', [-240, -330], 'shower', 130),
    thing('item3', [0, -330], 'water-pistol', 130),
    thing('item4', [240, -330], 'umbrella', 130),
  ],
  { askY: 468 },
);
