import { fadeOut, moveBy, rotateBy, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The words themselves do what they say. */
export class velto_kfw_level680 extends DropLevel {
  Particle = node('Particle');
  shakeAudio = clip('velto_kfw_smash');
  protected override readonly movers = 3;
  protected override readonly targets = 2;

  protected override released(release: Release): void {
    if (release.i === 0 && release.hits[0] === this.last) this.shatter();
    super.released(release);
  }

  private shatter(): void {
    const window = this.bagArray[this.last];
    window.active = false;
    this.sound(this.shakeAudio);
    this.Particle.position = window.position;
    this.Particle.active = true;
    this.Particle.children.forEach((shard, i) => {
      const angle = i * 2.4;
      shard.run(
        spawn(moveBy(0.6, 150 * Math.cos(angle), 150 * Math.sin(angle) - 60), rotateBy(0.6, 300), fadeOut(0.6)),
      );
    });
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last]);
  }
}
