import type { Node } from '../../engine/node.ts';
import { instantiate, type Prefab } from '../../engine/scene-data.ts';
import { velto_kfw_FadeOut } from './velto_kfw_FadeOut.ts';
import { velto_kfw_SetContent } from './velto_kfw_SetContent.ts';

/** A scene's own toast: one for each holder, used again for the next text. */
export function toast(holder: Node, prefab: Prefab, text: string): void {
  const there = holder.children.find((child) => child.get(velto_kfw_SetContent));
  if (there?.active) there.get(velto_kfw_FadeOut)?.init();
  const node = there ?? instantiate(prefab);
  node.get(velto_kfw_SetContent)?.setContent(text);
  if (there) there.active = true;
  else holder.addChild(node);
}
