import type { Node } from '../../engine/node.ts';
import { Actor } from './Actor.ts';
import type { Box } from './Box.ts';
import { Bubble } from './Bubble.ts';
import { Dragon } from './Dragon.ts';
import { actorType, pType } from './define/GameDefine.ts';
import { Fire } from './Fire.ts';
import { PlayerCtrl } from './player/PlayerCtrl.ts';
import type { SkarnGame } from './SkarnGame.ts';

/** Adds the character, fire or dragon in a jar or room. */
export function setUpBox(game: SkarnGame, box: Box): void {
  const { node: at, pType: liquid, boxType } = box;
  const { resManager } = game;
  if (box.actor !== actorType.no) resManager.createActor((made) => addActor(game, box, made));
  if (box.haveFire || box.haveMonsterFire) resManager.createFireBar((made) => addFire(game, box, made));
  if (!boxType) return;
  const beside = (made: Node, x: number, y: number) => {
    if (!at.isValid) return;
    made.position = { x: at.x + x, y: at.y + y };
    game.uiView.effectLayer.addChild(made);
  };
  if (liquid === pType.火) resManager.createFireEffect((made) => beside(made, 0, 0));
  resManager.createDragon((made) => {
    beside(made, 0, 31);
    made.get(Dragon)?.setSkin(liquid);
  });
}

function addActor(game: SkarnGame, box: Box, made: Node): void {
  const { node: at, actor: kind } = box;
  const actor = made.get(Actor);
  if (!at.isValid || !actor) return;
  const isMan = kind === actorType.man;
  made.y = -98;
  made.zIndex = -1;
  made.scale = isMan ? 0.95 : 1.05;
  at.addChild(made);
  actor.setSkin(kind, isMan ? PlayerCtrl.data.vo.curUseSkinID : box.skinId);
  box.Actor = actor;
  if (!box.isEffect) game.resManager.createBubble((bubble) => addBubble(game, box, bubble));
}

/** Adds a speech bubble and shows it later. The girl speaks first, then the monsters reply. */
function addBubble(game: SkarnGame, { node: at, actor: kind, Actor: actor }: Box, made: Node): void {
  const bubble = made.get(Bubble);
  if (!at.isValid || !bubble) return;
  const { levelGame } = game;
  const isMan = kind === actorType.man;
  bubble.speaker = actor;
  made.position = { x: at.x, y: at.y + (isMan ? 50 : 60) };
  made.active = false;
  levelGame?.bubbles.addChild(made);
  Bubble.updateIndex();
  levelGame?.after(isMan ? 2 : 2.5, () => {
    if (actor?.isDeath) return;
    made.active = true;
    bubble.showRandText(kind);
  });
}

function addFire(game: SkarnGame, box: Box, made: Node): void {
  const fire = made.get(Fire);
  if (!box.isValid || !fire) return;
  box.node.addChild(made);
  fire.setType(box.haveMonsterFire ? 1 : 2);
  fire.setIsFire(box.isActFire);
  fire.onActFire = (lit) => {
    box.isActFire = lit;
  };
  fire.onTappedAgain = () => game.uiView.showSign(box.node, '点着就灭不了啦', 1.4);
  if (box.haveMonsterFire) box.fire2 = fire.curF;
  if (fire.curF) box.guideNode = fire.curF;
  game.guide.regGuideTags(box);
  // Must come after `setIsFire`, which would otherwise complete a guide step.
  fire.guideTag = box.guideTag;
  fire.onGuideStepFinish = (step) => game.onGuideStepFinish(step);
  if (game.getIsForceGuide() || game.isShowGude) game.uiView.showGuide(true);
}
