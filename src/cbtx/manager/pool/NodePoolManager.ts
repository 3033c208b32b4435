import type { Node } from '../../../engine/node.ts';
import type { eNodePoolType } from '../../common/ConstDefine.ts';
import { Manager } from '../Manager.ts';

/** Nodes that are used again, by type. */
export class NodePoolManager {
  private readonly pools = new Map<eNodePoolType, Node[]>();

  /** One from the pool, or a new one when it is empty. */
  getOne(type: eNodePoolType, path: string, done: (node: Node) => void, failed?: () => void): void {
    const node = this.pools.get(type)?.pop();
    if (node) done(node);
    else Manager.Res.getPrefab(path, done, failed);
  }

  put(type: eNodePoolType, node: Node): void {
    node.removeFromParent();
    this.pools.set(type, [...(this.pools.get(type) ?? []), node]);
  }

  createPool(type: eNodePoolType, path: string, n = 0): void {
    for (let i = 0; i < n; i++) Manager.Res.getPrefab(path, (node) => this.put(type, node));
  }
}
