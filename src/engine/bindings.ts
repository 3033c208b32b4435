import type { Component } from './component.ts';
import type { Kind, Node } from './node.ts';

/** A clip of sound, known by its name. */
export interface Clip {
  readonly name: string;
}

/**
 * Stands in a component's field until the scene fills it: an empty default that the loader finds,
 * and that may not stay.
 */
export class Unbound {
  constructor(
    readonly what: 'node' | 'nodes' | 'clip' | 'component',
    readonly path?: string,
    readonly type?: Kind<Component>,
    readonly optional = false,
  ) {}
}

const empty = <T>(marker: Unbound): T => marker as unknown as T;

/** A node of the scene. Without a path it is the one named like the field, "Node" at its end left out. */
export const node = (path?: string): Node => empty(new Unbound('node', path));

/** Like `node`, for scenes that may lack it. */
export const maybe = (path?: string): Node | null => empty(new Unbound('node', path, undefined, true));

/** All nodes whose names are the path, or the path with a number behind it, in tree order. */
export const nodes = (path?: string): Node[] => empty(new Unbound('nodes', path));

/** A component on the node of that path. */
export const part = <T extends Component>(type: Kind<T>, path?: string): T =>
  empty(new Unbound('component', path, type));

export const clip = (name: string): Clip => ({ name });
