import type { Node } from '../../engine/node.ts';

export interface CreateResultArgs {
  parentNode: Node;
  fn(): void;
}

let live: CreateResultArgs | null = null;

export function createResult(args: CreateResultArgs): void {
  if (import.meta.env.DEV) live = args;
}

/** Solves the current level, for tests and development. Returns false if there is nothing to solve. */
export function solveLevel(): boolean {
  if (!live?.parentNode.isValid) return false;
  const { fn } = live;
  live = null;
  fn();
  return true;
}
