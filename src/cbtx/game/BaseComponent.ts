import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Base class for objects in a level. Stores the steps of the solution (guide steps) in which the object is used. */
export class BaseComponent extends Component {
  /** Number of the first guide step with this object; 0 if there is none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Numbers of the later guide steps with this object. `guideTypes` holds the player's action in each. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
  /** Number of the latest guide step with this object that the player has reached. */
  curGuideTag = 0;
  curGuideType = guideType.out;
  isFinishGuide = false;
  game: SkarnGame | null = null;
  onGuideStepFinish: (step: number) => void = () => {};
  onGuideEnd: () => void = () => {};
  private customGuideNode: Node | null = null;

  /** Node that the guide's hand points at. */
  get guideNode(): Node {
    return this.customGuideNode ?? this.node;
  }
  set guideNode(node: Node) {
    this.customGuideNode = node;
  }

  init(game: SkarnGame): void {
    this.game = game;
  }
}
