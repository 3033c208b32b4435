import { node } from '../../../engine/bindings.ts';
import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { instantiate, type Prefab } from '../../../engine/scene-data.ts';
import { type TouchEvent, touches } from '../../../engine/touch.ts';

const DRAG = 10;

/** A list that scrolls along its row (or column) and has only as many cells as can be seen. */
export class RecycleScroll extends Component {
  itemPrefab: Prefab | null = null;
  spacing = 0;
  vertical = false;
  onItemRender: (index: number, node: Node) => void = () => {};
  onItemClick: (index: number, node: Node) => void = () => {};
  content = node('content');
  private count = 0;
  private items: Node[] = [];
  /** The item that each cell shows. */
  private shows: number[] = [];
  /** How far it has been scrolled, and where it is heading. */
  private at = 0;
  private goal: { at: number; speed: number } | null = null;

  get numItems(): number {
    return this.count;
  }
  set numItems(count: number) {
    this.count = count;
    this.shows = [];
    if (this.items.length) this.arrange();
  }

  /** The cell of an item, if it can be seen. */
  cellOf(index: number): Node | null {
    return this.items[this.shows.indexOf(index)] ?? null;
  }

  override onLoad(): void {
    const { itemPrefab, node } = this;
    if (!itemPrefab) return;
    const first = instantiate(itemPrefab);
    const seen = Math.ceil((this.vertical ? node.height : node.width) / this.sizeOf(first)) + 1;
    this.items = [first, ...Array.from({ length: seen - 1 }, () => instantiate(itemPrefab))];
    this.items.forEach((item, i) => {
      this.content.addChild(item);
      item.on('touch-end', () => this.onItemClick(this.shows[i], item));
    });
    node.on('touch-move', (event: TouchEvent) => this.drag(event));
    this.arrange();
  }

  private sizeOf(item: Node): number {
    return (this.vertical ? item.height : item.width) + this.spacing;
  }
  private get length(): number {
    return this.vertical ? this.node.height : this.node.width;
  }
  private get last(): number {
    return Math.max(0, this.count * this.sizeOf(this.items[0]) - this.spacing - this.length);
  }

  private drag(event: TouchEvent): void {
    const { delta, id } = event;
    const way = this.vertical ? delta.y : -delta.x;
    this.goal = null;
    this.dragged = event.target === this.node ? DRAG : this.dragged + Math.abs(way);
    if (this.dragged < DRAG) return;
    touches.seize(id, this.node);
    this.scroll(this.at + way);
  }
  private dragged = 0;

  private scroll(at: number): void {
    this.at = Math.min(this.last, Math.max(0, at));
    this.arrange();
  }

  /** A list that is shorter than its frame stands in the middle. */
  private arrange(): void {
    const { items, vertical, count } = this;
    const size = this.sizeOf(items[0]);
    const free = Math.max(0, this.length - (count * size - this.spacing)) / 2;
    const first = Math.floor(this.at / size);
    for (let index = first; index < first + items.length; index++) {
      const cell = index % items.length;
      const item = items[cell];
      const place = free + index * size - this.at + (size - this.spacing) / 2 - this.length / 2;
      item.position = vertical ? { x: 0, y: -place } : { x: place, y: 0 };
      item.active = index < count;
      if (this.shows[cell] === index) continue;
      this.shows[cell] = index;
      if (item.active) this.onItemRender(index, item);
    }
  }

  scrollToIndex(index: number, seconds = 1): void {
    const at = this.count > 1 ? (index / (this.count - 1)) * this.last : 0;
    this.goal = { at, speed: Math.abs(at - this.at) / seconds };
  }

  override update(dt: number): void {
    const { goal, at } = this;
    if (!goal) return;
    const left = goal.at - at;
    const step = Math.min(Math.abs(left), goal.speed * dt);
    this.scroll(at + Math.sign(left) * step);
    if (step === Math.abs(left)) this.goal = null;
  }
}
