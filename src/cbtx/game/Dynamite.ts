import { Plank } from './Plank.ts';

/** Lies in a pipe like a plank. Once it has burnt down it blows up, with whoever is in a room beside it. */
export class Dynamite extends Plank {
  onBang: () => void = () => {};

  protected override burnt(): void {
    super.burnt();
    this.onBang();
  }
}
