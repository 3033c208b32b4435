import { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { guideType } from './define/GameDefine.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** A part of a level, and the steps of the level's guide that it takes. */
export class BaseComponent extends Component {
  /** Its first step; 0 means none. */
  guideTag = 0;
  guideType = guideType.out;
  /** Further steps, and what each asks for. */
  guideTags: number[] = [];
  guideTypes: guideType[] = [];
  /** The step it is to carry out next. */
  curGuideTag = 0;
  curGuideType = guideType.out;
  isFinishGuide = false;
  game: SkarnGame | null = null;
  onGuideStepFinish: (step: number) => void = () => {};
  onGuideEnd: () => void = () => {};
  private hand: Node | null = null;

  /** Where the guide's hand points. */
  get guideNode(): Node {
    return this.hand ?? this.node;
  }
  set guideNode(node: Node) {
    this.hand = node;
  }

  init(game: SkarnGame): void {
    this.game = game;
  }
}
