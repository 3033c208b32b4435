import { call, moveByX, sequence } from '../engine/actions.ts';
import { isOff } from '../engine/seen.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { hidden, thing } from './forms/scene.ts';

export class velto_kfw_level741 extends DropLevel {
  protected readonly rule = { drag: ['feather', 'rose', 'shoe'], onto: ['face', 'foot'], answer: null };
  /** The foot is still in its shoe. */
  isStart = true;

  protected override released(release: Release): void {
    const { item, i, tap, path, hits } = release;
    this.clickMusic();
    if (i === 2) {
      this.isStart = !isOff(item, this.thing('foot'));
      return;
    }
    if (i === this.index('face')) return;
    if (!tap && !hits.length) {
      this.slideHome(i);
      return;
    }
    this.isFinsh = i === 0 && hits.includes(this.index('foot')) && !this.isStart;
    this.onBtn({ target: item }, i);
    this.after(path > 1 ? 0.5 : 0, () => {
      if (!this.isFinsh) this.slideHome(i);
    });
  }

  /** Tickled. */
  protected override right(): void {
    const feather = this.thing('feather');
    const girl = this.thing('face');
    feather.position = this.thing('foot').position;
    feather.run(
      sequence(
        moveByX(0.1, 30),
        moveByX(0.2, -60),
        moveByX(0.2, 60),
        moveByX(0.2, -60),
        moveByX(0.1, 30),
        call(() => {
          const laugh = girl.child(0);
          if (laugh) laugh.active = true;
          this.tickBy(girl);
        }),
      ),
    );
  }
}

export default dropLevel(
  velto_kfw_level741,
  {
    ask: '女朋友生气了，逗她笑一笑。',
    hint: '先脱鞋。',
    answer: '把鞋拖开，再用羽毛挠她的脚心。',
    praise: '笑是笑了，气还没消。',
  },
  [
    thing('feather', [-250, -310], 'feather', 140),
    thing('rose', [-80, -320], 'rose', 140),
    'shoe',
    {
      name: 'face',
      at: [0, 190],
      size: [280, 280],
      look: 'pouting-face',
      children: [hidden(thing('laugh', [0, 0], 'face-with-tears-of-joy', 280))],
    },
    'foot',
  ],
  [thing('foot', [190, -110], 'foot', 190), thing('shoe', [190, -110], 'running-shoe', 240)],
  { askY: 468 },
);
