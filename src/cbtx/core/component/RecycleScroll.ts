import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { instantiate, type Prefab } from '../../../engine/scene-data.ts';
import { ScrollView } from '../../../engine/scroll-view.ts';

/** Fills the scroll view on its node with a row of cells, but makes only as many as can be seen at once. */
export class RecycleScroll extends Component {
  itemPrefab: Prefab | null = null;
  spacing = 0;
  onItemRender: (index: number, node: Node) => void = () => {};
  onItemClick: (index: number, node: Node) => void = () => {};
  private count = 0;
  private items: Node[] = [];
  /** The item that each cell shows. */
  private shows: number[] = [];

  get numItems(): number {
    return this.count;
  }
  /** Renders every cell anew. */
  set numItems(count: number) {
    this.count = count;
    this.shows = [];
    if (this.items.length) this.arrange();
  }

  private get view(): ScrollView {
    return this.node.get(ScrollView) as ScrollView;
  }

  /** The cell of an item, if it can be seen. */
  cellOf(index: number): Node | null {
    return this.items[this.shows.indexOf(index)] ?? null;
  }

  override onLoad(): void {
    const { itemPrefab, node } = this;
    if (!itemPrefab) return;
    const first = instantiate(itemPrefab);
    const seen = Math.ceil(node.width / (first.width + this.spacing)) + 1;
    this.items = [first, ...Array.from({ length: seen - 1 }, () => instantiate(itemPrefab))];
    this.items.forEach((item, i) => {
      this.view.content.addChild(item);
      item.on('touch-end', () => this.onItemClick(this.shows[i], item));
    });
    this.arrange();
  }

  override update(): void {
    this.arrange();
  }

  private arrange(): void {
    const { items, count, spacing, node } = this;
    const { content } = this.view;
    const size = items[0].width + spacing;
    content.width = Math.max(0, count * size - spacing);
    const { left } = content.frame;
    const first = Math.max(0, Math.floor((node.frame.left - content.x - left) / size));
    for (let index = first; index < first + items.length; index++) {
      const cell = index % items.length;
      const item = items[cell];
      item.x = left + index * size + item.width / 2;
      item.active = index < count;
      if (this.shows[cell] === index) continue;
      this.shows[cell] = index;
      if (item.active) this.onItemRender(index, item);
    }
  }

  scrollToIndex(index: number, seconds = 1): void {
    this.view.scrollTo(this.count > 1 ? index / (this.count - 1) : 0, seconds);
  }
}
