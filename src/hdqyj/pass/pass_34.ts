import { app } from '../app.ts';
import { SixAreas } from '../SixAreas.ts';

export class pass_34 extends SixAreas {
  protected override readonly goal = 3;

  protected override begin(): void {
    app.Camera.position = { x: 30, y: 0 };
    super.begin();
  }
}
