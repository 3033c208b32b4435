/** Simulates input. `x` and `y` are world coordinates. */
export interface InputDriver {
  finger(kind: 'start' | 'move' | 'end', x: number, y: number, id?: number): Promise<void>;
  type(text: string): Promise<void>;
  shake(): Promise<void>;
}

export async function playAllInputs({ finger, type, shake }: InputDriver): Promise<void> {
  await finger('start', 175, 967);
  await finger('end', 175, 967);
  await finger('start', 175, 127);
  for (let x = 175; x <= 535; x += 20) await finger('move', x, 127);
  await finger('end', 535, 127);
  await finger('start', 300, 667, 1);
  await finger('start', 450, 667, 2);
  await finger('move', 280, 667, 1);
  await finger('end', 280, 667, 1);
  await finger('end', 450, 667, 2);
  await type('西瓜');
  await shake();
}

export const ALL_INPUTS = ['tap', 'overlap', 'drag 160', 'two fingers', 'typed 西瓜', 'shaken'];
