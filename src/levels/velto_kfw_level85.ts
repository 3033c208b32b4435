import { ConfirmLevel } from './forms/options.ts';
import { since, thing, until } from './forms/scene.ts';
import { room } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';
import { typedLevel } from './forms/typed.ts';

export class velto_kfw_level85 extends ConfirmLevel {
  answer = '密码';
}

export default typedLevel(
  velto_kfw_level85,
  {
    ask: '请输入密码，才能过关。',
    hint: '让你输什么，就输什么。',
    answer: '让你输入“密码”，那就写“密码”两个字，按“确定”。',
    praise: '史上最老实的密码，被你猜中了。',
  },
  [
    room(-30, { wall: '#fbeacb' }),
    until(thing('lock', [0, 110], 'locked', 420)),
    since(thing('open', [0, 110], 'unlocked', 420)),
    since(saying([-165, 270], '就这？', 0.85)),
  ],
);
