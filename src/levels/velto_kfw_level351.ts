import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { velto_kfw_level266 } from './velto_kfw_level266.ts';

export class velto_kfw_level351 extends velto_kfw_level266 {
  override greenLongBtn = node('greenLongBtn');
  override btnLabel = part(Label, 'btnLabel');
  override targetIndex = 3;
  override timeDurations = [0.3, 0.3, 0.3, 0.3, 0.1];
  protected override readonly pause = 1;
  protected override readonly crossRides = false;
}
