import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Base class for parts of a level. It holds the guide steps (steps of the solution) that use the part. */
export class BaseComponent extends Component {
  /** Number of the first guide step with this part; 0 if there is none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Numbers of all guide steps with this part but the first. `guideTypes` holds their actions. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
  /** Number of the guide step to do next with this part. */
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
