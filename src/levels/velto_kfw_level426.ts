import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { ALL, type DropRule, dropLevel, MixLevel, type Release } from './forms/drop.ts';
import { counter, wall } from './forms/places.ts';
import { GRIN } from './forms/props.ts';
import { hidden, thing } from './forms/scene.ts';

const PAINTS = ['#f8312f', '#ffd23f', '#2f8fe6'];
const BRUSH = PAINTS.length;

/** No green among the paints: two of them make it, pushed together or mixed with the brush. */
export class velto_kfw_level426 extends MixLevel {
  protected override readonly slides = true;
  protected override readonly rule: DropRule = { drag: ALL, onto: ['item1', 'item2', 'item3'] };
  greenSprireFrame: Look = {
    draw: 'layers',
    layers: [
      { look: { draw: 'circle', fill: '#3fae49' }, size: [190, 190] },
      { look: GRIN, size: [84, 56] },
    ],
  };
  dab = node();
  /** Which paint the brush has on it. */
  private dipped = 0;
  protected override readonly grow = 0.1;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;

  protected override released({ item, i, hits: [target] }: Release): void {
    this.clickMusic();
    if (target === undefined) this.slideHome(i);
    else if (i === BRUSH) this.dip(target);
    else if (i && target) {
      this.tickBy = item;
      this.bagArray[target].active = false;
      this.relook(item, this.greenSprireFrame);
      this.accept(item);
    } else {
      this.refuse(item);
      this.after(0.5, () => this.slideHome(i));
    }
  }

  private dip(paint: number): void {
    if (paint && this.dipped && paint !== this.dipped) {
      const mixed = this.bagArray[paint];
      this.tickBy = mixed;
      this.relook(mixed, this.greenSprireFrame);
      this.accept(mixed);
      return;
    }
    this.dipped = paint;
    this.dab.active = true;
    this.relook(this.dab, { draw: 'circle', fill: PAINTS[paint] });
  }
}

const paint = (i: number, x: number, y: number): NodeData =>
  thing(`item${i + 1}`, [x, y], { draw: 'circle', fill: PAINTS[i] }, 200);

export default dropLevel(
  velto_kfw_level426,
  {
    ask: '绿色在哪里？',
    hint: '没有现成的？调一个。',
    answer: '把蓝色拖到黄色上，混在一起就是绿色。',
    praise: '蓝加黄，春天就来了。',
  },
  [
    paint(0, 0, 230),
    paint(1, -185, 0),
    paint(2, 185, 0),
    thing('item4', [0, -325], 'paintbrush', 150, {
      children: [hidden(thing('dab', [-48, -48], { draw: 'circle', fill: PAINTS[0] }, 50))],
    }),
  ],
  [
    wall(428, '#fdf0d2'),
    counter(428, '#d3e4f0'),
    thing('palette', [0, 80], { draw: 'circle', fill: '#f0d0a0' }, [710, 620]),
    thing('hole', [0, -155], { draw: 'circle', fill: '#fdf1dc' }, [110, 90]),
  ],
  { tick: { by: 'item3', at: [0, -165] } },
);
