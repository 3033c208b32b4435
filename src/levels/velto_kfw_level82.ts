import { ClassicTyped } from './forms/typed.ts';

export class velto_kfw_level82 extends ClassicTyped {
  answers = ['阎王爷'];
  protected override readonly inputEvents = ['game_inputShow', 'game_inputHide'] as const;
}
