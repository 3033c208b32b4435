// What a level's things show of how it goes for them: for the eye alone, none of them is moved by it.

import { clamp, distance, type Point, Rect } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { lively, type Pose, Pull } from '../../engine/lively.ts';
import { isAtHand } from '../../engine/look/textures.ts';
import { loop } from '../../engine/loop.ts';
import type { Node } from '../../engine/node.ts';
import { screen } from '../../engine/screen.ts';
import { covered, drawnAt, isDrawn, PAGE, seen, shows } from '../../engine/seen.ts';
import { Sprite } from '../../engine/sprite.ts';
import { inMood, type Mood } from './people.ts';
import { inQuestion } from './question.ts';

// --- who

const PLACES = /^(meadow|water|night|cliff|floor|wall|counter|table|clothesline|line|shelf)$/;
/** Ground, table and the like, on which things stand; other large pictures may hide things. */
const isGround = (node: Node): boolean => PLACES.test(node.name) || PLACES.test(node.parent?.name ?? '');

const KEYS = /[a-z]Btn$|^redCircle$/;
/** Badges and the like are smaller. */
const LEAST = 80;

/** Something to look at: no place or holder of many things, and no words of the question. */
const isThing = (node: Node): boolean =>
  isDrawn(node) && seen(node).width < PAGE && !isGround(node) && !inQuestion(node);

function thingAt(level: Node, at: Point): Node | null {
  const thing = drawnAt(level, at);
  return thing && isThing(thing) ? thing : null;
}

/** A thing, or the picture that fills its place if it shows nothing itself. */
function pictureFor(level: Node, thing: Node): Node | null {
  if (thing === level || inQuestion(thing)) return null;
  if (isThing(thing)) return thing;
  const frame = seen(thing);
  const match = ({ place }: Piece) => covered(place, frame) + covered(frame, place);
  const [best] = piecesIn(level)
    .filter(({ isPlace }) => !isPlace)
    .sort((one, other) => match(other) - match(one));
  return best && match(best) > 0.8 ? best.node : null;
}

/** So far from its middle a mark still stands beside something. */
const FAR = 180;

/** What a mark stands on, or else beside; nobody if that is a key. */
function nearest(level: Node, at: Point): Node | null {
  const gap = ({ place: { left, right, bottom, top } }: Piece) =>
    distance(at, { x: clamp(at.x, left, right), y: clamp(at.y, bottom, top) });
  const [first] = piecesIn(level)
    .filter(({ node, isPlace, place }) => !isPlace && !node.get(Label) && Math.max(place.width, place.height) > LEAST)
    .reverse()
    .sort((one, other) => gap(one) - gap(other));
  return first && gap(first) <= FAR && !KEYS.test(first.node.name) ? first.node : null;
}

/** Whoever is the answer: as the scene names it, or else what the tick stands by. */
export function pictureOfAnswer(level: Node, tick: Node, named?: Node | null): Node | null {
  if (!lively.moves || (named && inQuestion(named))) return null;
  return (named && pictureFor(level, named)) ?? nearest(level, tick.getWorldPosition());
}

interface Piece {
  node: Node;
  place: Rect;
  /** How many places lie behind it, such as a wall and a table. */
  depth: number;
  isPlace: boolean;
}

/** All that is drawn by itself, the front-most last: places, things, and what hangs on holders. */
function piecesIn(level: Node): Piece[] {
  const pieces: Piece[] = [];
  let depth = 0;
  const look = (node: Node) => {
    if (!node.shown || !node.opacity) return;
    const own = node.get(Sprite)?.look || node.get(Label)?.string;
    const isPlace = !isThing(node);
    if (own && !inQuestion(node)) {
      if (isPlace) depth++;
      pieces.push({ node, place: seen(node), depth, isPlace });
    }
    if (isPlace || !own) for (const kid of node.drawn) look(kid);
  };
  look(level);
  return pieces;
}

/** Where two things lie on each other, or meet. */
function meeting(a: Rect, b: Rect): Rect | null {
  const [left, bottom] = [Math.max(a.left, b.left) - 2, Math.max(a.bottom, b.bottom) - 2];
  const [right, top] = [Math.min(a.right, b.right) + 2, Math.min(a.top, b.top) + 2];
  return left < right && bottom < top ? new Rect(left, bottom, right, top) : null;
}

/** Whether places in front of that depth hide a spot. */
const isHidden = (pieces: readonly Piece[], spot: Rect, depth: number): boolean =>
  pieces.some((one) => one.isPlace && one.depth > depth && covered(spot, one.place) > 0.95);

/** Whether two things are seen to lie on each other, or to meet. */
function meet(pieces: readonly Piece[], a: Piece, b: Piece): boolean {
  const spot = meeting(a.place, b.place);
  return !!spot && !isHidden(pieces, spot, Math.min(a.depth, b.depth));
}

const overlap = (a: Rect, b: Rect): boolean => Math.max(covered(a, b), covered(b, a)) > 0.1;

/** A picture can be made of several things: those that lie on each other move as one. */
function wholeOf(level: Node, thing: Node): { nodes: Node[]; place: Rect } {
  const within = (one: Node) => one.isPartOf(thing) || thing.isPartOf(one);
  const pieces = piecesIn(level);
  const self = pieces.find(({ node }) => within(node)) ?? { node: thing, place: seen(thing), depth: 0, isPlace: false };
  const all = [{ ...self, node: thing }];
  for (const one of all) {
    const others = pieces.filter((other) => !other.isPlace && !within(other.node) && !all.includes(other));
    all.push(...others.filter((other) => overlap(one.place, other.place) && meet(pieces, one, other)));
  }
  const place = all.reduce((whole, one) => whole.and(one.place), all[0].place);
  return place.width < PAGE ? { nodes: all.map(({ node }) => node), place } : { nodes: [thing], place: all[0].place };
}

// --- moods

/** Everybody in a picture looks so: for a while, or as long as the picture stays. */
function feel(thing: Node, mood: Mood, seconds?: number): void {
  for (const sprite of thing.gather(Sprite)) {
    const { look, node } = sprite;
    const felt = look && inMood(look, [node.width, node.height], mood);
    if (!felt || felt === look || !isAtHand(felt)) continue;
    sprite.draw(felt);
    const over = () => sprite.draw();
    if (seconds) lively.stir(node, { about: node.getWorldPosition(), seconds, pose: () => ({}), over });
  }
}

// --- movements

/** The edges of a tall thing move no further than those of a small one. */
const tamed = (height: number): number => Math.min(1, 250 / height);

const JELLY = 0.4;

/** Whatever is wrong there shakes like jelly, and whoever is struck by it looks startled. */
export function flinch(level: Node, at: Point, on?: Node): void {
  if (!lively.moves) return;
  const thing = (on && pictureFor(level, on)) ?? thingAt(level, at);
  if (!thing) return;
  const { nodes, place } = wholeOf(level, thing);
  const { middle, bottom, height } = place;
  const most = Math.min(0.3, 30 / height);
  const pose = (time: number): Pose => {
    const part = time / JELLY;
    const squash = Math.sin(part * 5 * Math.PI) * 0.15 * (1 - part) * tamed(height);
    return { wide: 1 + squash, high: 1 - squash, lean: Math.sin(part * 4 * Math.PI) * most * (1 - part) };
  };
  for (const one of nodes) {
    lively.stir(one, { about: { x: middle.x, y: bottom }, seconds: JELLY, pose });
    feel(one, 'startled', JELLY);
  }
}

const HOP = 0.5;

/** One hop: it ducks, flies, and lands softly. */
function hop(part: number, height: number): Pose {
  const rise = height > 400 ? 14 : clamp(height * 0.15, 16, 36);
  const fly = clamp((part - 0.2) / 0.6, 0, 1);
  const duck =
    part < 0.2 ? Math.sin((part / 0.2) * Math.PI) : part > 0.8 ? Math.sin(((part - 0.8) / 0.2) * Math.PI) : 0;
  const stretch = (Math.sin(fly * Math.PI) * 0.07 - duck * 0.12) * tamed(height);
  return { y: 4 * rise * fly * (1 - fly), high: 1 + stretch, wide: 1 - stretch };
}

/** Something holds it from above, and nothing from below. */
function hangs(level: Node, nodes: Node[], { middle, top, bottom }: Rect): boolean {
  const others = level.gather(Sprite).filter(({ node }) => !nodes.some((one) => node.isPartOf(one)));
  const pictures = others.filter(({ node, look }) => look && node.shown);
  const [above, below] = [top + 8, bottom - 8].map((y) =>
    pictures.some(({ node }) => node.opacity && shows(node, { x: middle.x, y })),
  );
  return above && !below;
}

/** Whoever is the answer hops, or swings if it hangs, until the level is covered; not while it moves by itself. */
export function rejoice(level: Node, thing: Node, tick: Node): void {
  const { nodes, place } = wholeOf(level, thing);
  const { middle, top, bottom, height } = place;
  const swings = hangs(level, nodes, place);
  const about = { x: middle.x, y: swings ? top : bottom };
  const lasts = swings ? 2 * HOP : HOP;
  /** Where it was a moment ago, and how fully it hops. */
  let before = '';
  let joy = 0;
  let last = 0;
  const pose = (time: number): Pose | null => {
    if (time > last) {
      const { x, y, rotation, scaleX, scaleY } = thing;
      const now = [x, y, rotation, scaleX, scaleY].join();
      joy = clamp(joy + ((now === before ? 1 : -1) * (time - last)) / 0.1, 0, 1);
      [before, last] = [now, time];
    }
    if (loop.stands(level) && time % lasts < 0.05) return null;
    if (swings) return { turn: Math.sin((time / lasts) * 2 * Math.PI) * 8 * joy };
    const { y = 0, wide = 1, high = 1 } = hop((time / lasts) % 1, height);
    return { y: y * joy, wide: 1 + (wide - 1) * joy, high: 1 + (high - 1) * joy };
  };
  const marked = drawnAt(thing, tick.getWorldPosition()) ? [tick] : [];
  for (const one of new Set([...nodes, ...marked])) {
    lively.stir(one, { about, pose });
    feel(one, 'delighted');
  }
}

/** A finger pulls there at what doesn't come along. */
export const pullAt = (level: Node, thing: Node): Pull =>
  new Pull(...(lively.moves ? wholeOf(level, thing).nodes : []));

/** What must be held for some seconds trembles more and more as long as it is. */
export function tremble(held: Node, seconds: number, isHeld: () => boolean): void {
  if (!lively.moves) return;
  let level = held;
  while (!level.get('Level') && level.parent) level = level.parent;
  const thing = pictureFor(level, held);
  if (!thing) return;
  const { nodes, place } = wholeOf(level, thing);
  const pose = (time: number): Pose | null => {
    if (!isHeld() || time > seconds) return null;
    const part = time / seconds;
    const far = 1 + 10 * part;
    return { x: Math.sin(time * 65) * far, y: Math.sin(time * 49) * far * 0.4, turn: Math.sin(time * 57) * 2 * part };
  };
  for (const one of nodes) lively.stir(one, { about: place.middle, pose });
}

const LANDING = 0.17;
const LANDED = 0.3;

/** Grows out of its foot, a little beyond its size and back. */
function pop(part: number): Pose {
  const size = part <= 0 ? 0 : 1 + 2.2 * (part - 1) ** 3 + 1.2 * (part - 1) ** 2;
  return { wide: size, high: size };
}

/** As one reads: the order in the scene may be the answer. */
const turn = ({ middle: { x, y } }: Rect): number => x - Math.round(y / 100) * 10_000;

/**
 * A level opens: its things come one after the other. What meets comes at once and as one, so that nothing hidden is to
 * be seen; what lies on a large picture or over the edge is there from the first.
 */
export function arrive(level: Node): void {
  if (!lively.moves) return;
  const pieces = piecesIn(level);
  const places = pieces.filter(({ isPlace }) => isPlace);
  const things = pieces.filter(({ isPlace, place, depth }) => !isPlace && !isHidden(pieces, place, depth));
  const page = new Rect(0, 0, screen.width, screen.height);
  const stays = ({ place }: Piece): boolean =>
    covered(place, page) < 1 || places.some((one) => !isGround(one.node) && meeting(one.place, place));
  const groups: Piece[][] = [];
  for (const thing of things) {
    const joined = groups.filter((group) => group.some((one) => meet(pieces, one, thing)));
    for (const group of joined) groups.splice(groups.indexOf(group), 1);
    groups.push([...joined.flat(), thing]);
  }
  const comers = groups
    .filter((group) => group.some(({ node }) => !node.get(Label)) && !group.some(stays))
    .map((group) => ({ group, whole: group.reduce((whole, { place }) => whole.and(place), group[0].place) }))
    .sort((a, b) => turn(a.whole) - turn(b.whole));
  comers.forEach(({ group, whole: { middle, bottom } }, i) => {
    const late = (i / comers.length) * (LANDED - LANDING);
    const pose = (time: number) => pop((time - late) / LANDING);
    for (const { node } of group) {
      lively.stir(node, { about: { x: middle.x, y: bottom }, seconds: late + LANDING, pose });
    }
  });
}
