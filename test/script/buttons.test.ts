import { expect, test } from 'vitest';
import { PressEffect } from '../../src/engine/animation/press-effect.ts';
import type { NodeData, Prefab } from '../../src/engine/scene/scene-data.ts';

const files = import.meta.glob<{ default?: Prefab }>(
  '../../src/resources/{scene,velto_kfw/prefab/panel,cbtx/prefabs/ui,hdqyj/prefab}/**/*.ts',
  { eager: true },
);

const buttonsWithoutEffect = ({ name, click, parts = [], children = [] }: NodeData): string[] => [
  ...(click && !parts.some(({ type }) => type === PressEffect) ? [name] : []),
  ...children.flatMap(buttonsWithoutEffect),
];

test('every button of the scenes and panels reacts while it is pressed', () => {
  const prefabs = Object.values(files).flatMap((file) => file.default ?? []);
  expect(prefabs.flatMap(({ root }) => buttonsWithoutEffect(root))).toEqual([]);
});
