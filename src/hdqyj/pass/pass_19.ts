import { delay, fadeTo, moveBy, moveTo, moveToX, moveToY, sequence } from '../../engine/actions.ts';
import { node, nodes, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { reel } from '../BaitCollider.ts';
import { BasePass } from '../BasePass.ts';
import { liquid } from '../liquid.ts';
import { past, pulled } from '../Organ.ts';
import { pageFun } from '../pageFun.ts';
import { pool } from '../pool.ts';
import type { Report } from '../SeaLevel.ts';
import { shark } from '../shark.ts';

const VIEW = -40;
const [TOP, BOTTOM] = [124, -139];
const [LEFT, WIRE, MIDDLE, RIGHT] = [-550, -350, 49, 465];

export class pass_19 extends BasePass {
  /** One above, beside the food, and one below, beside the bait. */
  sharks = nodes('shark');
  bait = node('yuer');
  wire = node();
  thunder = node();
  heap = part(pool);
  /** Sand over the wire, or away from it. */
  sands = nodes('sand');
  private at: 'start' | 'below' | 'middle' | 'top middle' | 'under food' = 'start';
  private poured = false;
  private foodFell = false;
  private fed = false;
  private passage = false;
  private shelfOpen = false;

  protected override begin(): void {
    const from = { x: -340, y: VIEW };
    for (const fish of this.sharks) (fish.get(shark) as shark).controlEatEffect = true;
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(LEFT, TOP, -1).controlEatEffect = true;
    app.Camera.position = from;
    const stages = (name: string, short: (open: boolean) => void, long: () => void) => ({
      name,
      trigger: [past(155, short), past(420, (out) => out && long(), 1)],
    });
    this.setUpOrgans([
      { name: 'pin1', trigger: [{ type: 'less', num: -115, disposable: true, callback: () => this.sink() }] },
      stages(
        'pin2',
        (open) => {
          this.passage = open;
          if (open && this.at === 'below') this.swimBelow();
        },
        () => this.at === 'start' && this.swimAbove(),
      ),
      { name: 'pin3', trigger: [pulled(130, () => this.pour(0))] },
      { name: 'pin4', trigger: [pulled(50, () => this.pour(1))] },
      stages(
        'pin5',
        (open) => open && this.at === 'middle' && this.swimToFood(),
        () => this.at === 'top middle' && this.attack(0),
      ),
      { name: 'pin6', trigger: [pulled(155, () => this.freeTopShark())] },
      { name: 'pin7', trigger: [pulled(-155, () => this.freeLowShark())] },
      {
        name: 'pin8',
        trigger: [
          past(164, (out) => {
            this.shelfOpen = out;
            if (out && !this.foodFell) this.dropFood();
          }),
        ],
      },
    ]);
    this.startWatchWholeScene(from, { x: 360, y: VIEW });
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood' && this.at === 'under food') this.feast();
    else if (type === 'sharkAteTheFood') this.loseOnce('ku', 1);
    else if (type === 'shark') this.loseFight(this.sharks[this.at === 'middle' ? 1 : 0].get(shark) as shark);
  }

  // --- her way

  /** The camera goes with her to the middle, where she sees what awaits her. */
  private toMiddle(at: 'middle' | 'top middle', seconds: number): void {
    const { node: mermaid, js } = this.player;
    const { Camera } = app;
    js.run();
    app.scene(sequence(delay(0.3), moveTo(seconds, 320, VIEW)), false, Camera);
    app.scene(
      moveToX(seconds, MIDDLE),
      () => {
        const { seconds: shocked } = js.shock();
        this.wait(shocked, () => {
          this.at = at;
          this.rest();
        });
      },
      mermaid,
    );
  }

  private sink(): void {
    const { node: mermaid, js } = this.player;
    if (this.at !== 'start') return;
    js.run();
    app.scene(
      moveToY(1.05, BOTTOM),
      () => {
        this.at = 'below';
        if (this.passage) this.swimBelow();
        else this.rest();
      },
      mermaid,
    );
  }

  private swimBelow(): void {
    this.toMiddle('middle', 2);
  }

  private swimAbove(): void {
    const { node: mermaid, js } = this.player;
    if (!this.wire.active) {
      this.toMiddle('top middle', 2.4);
      return;
    }
    js.run();
    app.scene(
      moveToX(0.8, WIRE),
      () => {
        this.thunder.active = true;
        this.thunder.run(fadeTo(0.2, 230));
        this.loseOnce('die', 1.5);
      },
      mermaid,
    );
  }

  private swimToFood(): void {
    const { node: mermaid, js } = this.player;
    if (!this.fed) {
      this.attack(1);
      return;
    }
    js.run();
    app.scene(
      moveToX(1.7, RIGHT - 20),
      () => {
        this.at = 'under food';
        if (this.foodFell) this.feast();
        else this.rest();
      },
      mermaid,
    );
  }

  private feast(): void {
    const { node: mermaid, js } = this.player;
    const { seconds } = js.eat();
    this.food.active = false;
    this.wait(seconds, () => {
      js.run();
      app.scene(moveBy(0.5, 150, 0), () => this.win(), mermaid);
    });
  }

  // --- sand

  private pour(way: number): void {
    if (this.poured) return;
    this.poured = true;
    this.heap.sinkTo(0, 0.5);
    this.sands[way].get(liquid)?.pour(0, 0.6);
    app.sound('shazi');
    if (!way) this.wire.active = false;
  }

  // --- sharks and food

  private attack(which: number): void {
    const fish = this.sharks[which];
    fish.scaleX = 1;
    app.scene(moveToX(0.8, MIDDLE), false, fish);
  }

  private freeTopShark(): void {
    const [fish] = this.sharks;
    if (this.foodFell && !this.shelfOpen) return;
    fish.scaleX = -1;
    app.scene(sequence(moveToX(0.8, RIGHT), ...(this.foodFell ? [moveToY(0.8, BOTTOM)] : [])), false, fish);
  }

  /** It swallows the bait, and the line takes it away. */
  private freeLowShark(): void {
    const [, fish] = this.sharks;
    const { DB } = fish.get(shark) as shark;
    fish.scaleX = -1;
    app.scene(
      moveToX(0.8, RIGHT),
      () => {
        if (this.isOver) return;
        DB.play('chi', 1);
        this.fed = true;
        this.wait(0.6, () => {
          reel(this.bait);
          reel(fish);
          DB.play('jingya');
        });
        this.wait(1.2);
      },
      fish,
    );
  }

  /** A bait that is still there hooks it. */
  private dropFood(): void {
    const { food } = this;
    this.foodFell = true;
    app.scene(
      moveTo(0.8, RIGHT, BOTTOM),
      () => {
        if (this.fed) {
          return;
        }
        reel(food);
        reel(this.bait);
        this.loseOnce('ku', 1.3);
      },
      food,
    );
  }
}
