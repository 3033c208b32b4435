import type { Node } from '../../engine/node.ts';

export interface CreateResultArgs {
  parentNode: Node;
  /** Takes the level to its end by its own way of success. */
  fn(): void;
}

let live: CreateResultArgs | null = null;

export function createResult(args: CreateResultArgs): void {
  if (import.meta.env.DEV) live = args;
}

/** For tests and development: false when no level waits for it. */
export function solveLevel(): boolean {
  if (!live?.parentNode.isValid) return false;
  const { fn } = live;
  live = null;
  fn();
  return true;
}
