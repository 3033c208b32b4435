import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level110 extends ClassicTyped {
  answers = ['偷笑'];
  protected override readonly inputEvents = ['game_inputShow', 'game_inputHide'] as const;
}
