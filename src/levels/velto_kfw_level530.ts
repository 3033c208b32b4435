import { rotateTo } from '../engine/actions.ts';
import { velto_kfw_level529 } from './velto_kfw_level529.ts';

export class velto_kfw_level530 extends velto_kfw_level529 {
  protected override readonly answer = 755;

  protected override closing(done: () => void): void {
    super.closing(done);
    this.match.run(rotateTo(0.2, -90));
  }
}
