import type { Layer } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { group, hidden, thing } from './scene.ts';

/** A sheet of paper, and the two halves that it tears into; what is printed stays on its half. */
export function sheet(
  name: string,
  at: readonly [number, number],
  [width, height]: readonly [number, number],
  fill: string,
  print: { left: Layer[]; right: Layer[] },
): NodeData[] {
  const size = [width + 14, height + 14] as const;
  const tear = [8, -14, 14, -10, 12, -12, 8].map((x, i): [number, number] => [x, height * (0.5 - i / 6)]);
  const half = (number: number, side: 1 | -1, layers: Layer[]): NodeData => {
    const edge = (side * width) / 2;
    const points = [...tear, [edge, -height / 2], [edge, height / 2]] as const;
    return thing(
      `half${number}`,
      [0, 0],
      { draw: 'layers', layers: [{ look: { draw: 'polygon', fill, points }, size }, ...layers] },
      size,
    );
  };
  const whole: Layer = { look: { draw: 'box', fill, radius: 6 }, size: [width, height] };
  return [
    thing(name, at, { draw: 'layers', layers: [whole, ...print.left, ...print.right] }, size),
    hidden(group('halves', at, [half(1, 1, print.right), half(2, -1, print.left)])),
  ];
}

export const printed = (words: string, size: number, x: number, y: number): Layer => ({
  look: { draw: 'text', lines: [words], size },
  size: [300, size * 1.3],
  at: [x, y],
});
