import { PostureLevel } from './forms/posture.ts';
import { optionLevel, tap, thing } from './forms/scene.ts';

export class velto_kfw_level53 extends PostureLevel {
  gesture = 'SHAKE' as const;
  protected override seconds = 0.2;
}

export default optionLevel(
  velto_kfw_level53,
  {
    ask: '请来一场大地震！',
    hint: '地球就在你手上。',
    answer: '用力摇晃手机，整个地球都在震。',
    praise: '别慌，震的只有你的手机。',
  },
  [thing('earth', [0, -20], 'globe-showing-asia-australia', 460, { click: tap('onBtn', 1) })],
);
