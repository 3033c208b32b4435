// What a level's things show of how it goes for them: for the eye alone, none of them is moved by it.

import type { Component } from '../../engine/component.ts';
import { clamp, distance, type Point, Rect } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { lively, type Pose, Pull } from '../../engine/lively.ts';
import type { Layer } from '../../engine/look/shapes.ts';
import { isAtHand, picturesOf } from '../../engine/look/textures.ts';
import { loop } from '../../engine/loop.ts';
import type { Node } from '../../engine/node.ts';
import { screen } from '../../engine/screen.ts';
import { covered, drawnAt, isDrawn, PAGE, seen, shows } from '../../engine/seen.ts';
import { Sprite } from '../../engine/sprite.ts';
import { touches } from '../../engine/touch.ts';
import type { Level } from './level.ts';
import { inMood, isBust, lids, type Mood } from './people.ts';
import { inQuestion } from './question.ts';

// --- who

const PLACES = /^(meadow|water|night|cliff|floor|wall|counter|table|clothesline|line|shelf)$/;
/** Ground, table and the like, on which things stand; other large pictures may hide things. */
const isGround = (node: Node): boolean => PLACES.test(node.name) || PLACES.test(node.parent?.name ?? '');

const KEYS = /[a-z]Btn$|^redCircle$/;
/** Badges and the like are smaller. */
const LEAST = 80;

/** People and animals among the pictures; a cloud drifts, too. */
const LIVING = new RegExp(
  `(^|[-/])(${[
    'ant|astronaut|baby|bat|bear|bird|blowfish|boxer|boy|butterfly|camel|cat|chameleon|champion|chick|chicken',
    'child|chipmunk|cook|cow|crab|cricket|crocodile|crow|detective|dog|dolphin|dove|dragon|duck|eagle|elephant',
    'ewe|fish|fly|fox|frog|giraffe|girl|goose|gorilla|guard|hamster|hedgehog|hen|honeybee|horse|judge|kangaroo',
    'lady|leopard|lion|lioness|magistrate|man|mechanic|mermaid|mole|monkey|mosquito|mouse|ninja|octopus',
    'orangutan|owl|ox|panda|parrot|people|person|pig|pilot|police|poodle|prince|princess|rabbit|ram|rat',
    'rooster|santa|seal|shark|sheep|singer|sloth|snail|snake|spider|student|swan|teacher|tiger|turtle|warlord',
    'whale|wolf|woman|worker|worm|zebra|cloud',
  ].join('|')})($|-)`,
);
const LIFELESS = /bottle|game|trap|-car$|web|nose|shell|rubber|teddy|thought/;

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

/** The names of all pictures that are seen of a thing. */
const picturesIn = (node: Node): string[] =>
  node.gather(Sprite).flatMap(({ look, node: { shown } }) => (look && shown ? picturesOf(look) : []));

const lives = (node: Node): boolean => picturesIn(node).some((name) => LIVING.test(name) && !LIFELESS.test(name));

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

/** Those whose faces have changed. */
const moved = new WeakSet<Sprite>();

/** Everybody in a picture looks so: for a while, or as long as the picture stays. */
function feel(thing: Node, mood: Mood, seconds?: number): void {
  for (const sprite of thing.gather(Sprite)) {
    const { look, node } = sprite;
    const felt = look && inMood(look, [node.width, node.height], mood);
    if (!felt || felt === look || !isAtHand(felt)) continue;
    sprite.draw(felt);
    moved.add(sprite);
    const over = () => {
      sprite.draw();
      moved.delete(sprite);
    };
    if (seconds) lively.stir(node, { about: node.getWorldPosition(), seconds, pose: () => ({}), over });
  }
}

const eyesOf = ({ look, node }: Sprite): Layer[] => (look ? lids(look, [node.width, node.height]) : []);

/** Whoever is awake looks up when a finger pokes at them for nothing. */
export function startle(thing: Node): void {
  const awake = thing.gather(Sprite).some((one) => eyesOf(one).length && !moved.has(one));
  if (lively.moves && awake) feel(thing, 'startled', JELLY);
}

// --- movements

/** The edges of a tall thing move no further than those of a small one. */
const tamed = (height: number): number => Math.min(1, 250 / height);

/** Its foot is the cut of somebody without legs: that stays where it is. */
const isRooted = (nodes: readonly Node[], { bottom }: Rect): boolean =>
  nodes
    .flatMap((one) => one.gather(Sprite))
    .some(({ look, node }) => look && isBust(look) && seen(node).bottom < bottom + 10);

const JELLY = 0.4;

/** Whatever is wrong there shakes like jelly; whoever lives jumps with fright, and looks startled. */
export function flinch(level: Node, at: Point, on?: Node): void {
  if (!lively.moves) return;
  const thing = (on && pictureFor(level, on)) ?? thingAt(level, at);
  if (!thing) return;
  const { nodes, place } = wholeOf(level, thing);
  const { middle, bottom, height } = place;
  const most = Math.min(0.3, 30 / height);
  const jump = nodes.some(lives) && !isRooted(nodes, place) ? 26 : 0;
  const pose = (time: number): Pose => {
    const part = time / JELLY;
    const squash = Math.sin(part * 5 * Math.PI) * 0.15 * (1 - part) * tamed(height);
    const y = jump * Math.max(0, Math.sin(part * 2 * Math.PI));
    return { y, wide: 1 + squash, high: 1 - squash, lean: Math.sin(part * 4 * Math.PI) * most * (1 - part) };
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
  const isFree = !isRooted(nodes, place);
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
    return { y: isFree ? y * joy : 0, wide: 1 + (wide - 1) * joy, high: 1 + (high - 1) * joy };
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

interface Group {
  pieces: Piece[];
  whole: Rect;
}

/**
 * What can move without giving anything away: what meets does so as one, so that nothing hidden is to be seen, and what
 * lies on a large picture or over the edge doesn't at all.
 */
function groupsIn(level: Node): Group[] {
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
  return groups
    .filter((group) => group.some(({ node }) => !node.get(Label)) && !group.some(stays))
    .map((group) => ({ pieces: group, whole: group.reduce((whole, { place }) => whole.and(place), group[0].place) }));
}

/** A level opens: its things come one after the other. */
export function arrive(level: Node): void {
  if (!lively.moves) return;
  const comers = groupsIn(level).sort((a, b) => turn(a.whole) - turn(b.whole));
  comers.forEach(({ pieces, whole: { middle, bottom } }, i) => {
    const late = (i / comers.length) * (LANDED - LANDING);
    const pose = (time: number) => pop((time - late) / LANDING);
    for (const { node } of pieces) {
      lively.stir(node, { about: { x: middle.x, y: bottom }, seconds: late + LANDING, pose });
    }
  });
}

// --- at rest

const BLINK = 0.12;
const STIRS = 0.6;

/** Questions about who is real, or different: there nobody blinks. */
const ALIKE = /真|镜|一样|不同|与众|特别/;
/** Questions about sizes, or what is hard to see: there nothing stirs. */
const JUDGED = /最[大小高矮近]|从[大小]|更|平衡|找/;
/** Whoever sleeps only breathes. */
const SLEEPING = /asleep|in-bed/;

const between = (least: number, most: number): number => least + Math.random() * (most - least);

const isActing = (node: Node): boolean => node.plays.length > 0 || node.children.some(isActing);
const isCarriedAlong = (node: Node): boolean => node.plays.length > 0 || (!!node.parent && isCarriedAlong(node.parent));

const sizeOf = ({ width, height }: Node): string => `${width} ${height}`;

/** Those of which one may stir: whatever lives, hangs or floats, and all that looks just as large, such as cards. */
function restless(level: Node): Group[] {
  const groups = groupsIn(level);
  const sizes = new Set<string>();
  for (const { pieces, whole } of groups) {
    const nodes = pieces.map(({ node }) => node);
    const living = nodes.filter((node) => lives(node) && covered(whole, seen(node)) > 0.5);
    for (const node of hangs(level, nodes, whole) ? nodes : living) sizes.add(sizeOf(node));
  }
  return groups.filter(({ pieces }) => pieces.some(({ node }) => sizes.has(sizeOf(node))));
}

/** A breath, a look to the side, or a small hop. */
const SIGNS: ((part: number, height: number) => Pose)[] = [
  (part, height) => {
    const breath = Math.sin(part * Math.PI) ** 2 * 0.05 * tamed(height);
    return { high: 1 + breath, wide: 1 - breath / 2 };
  },
  (part, height) => ({ turn: Math.sin(part * 2 * Math.PI) * 3 * tamed(height) }),
  (part) => ({ y: 4 * 12 * part * (1 - part) }),
];

function stirOne(level: Node, { pieces, whole }: Group): void {
  const { middle, top, bottom, height } = whole;
  const nodes = pieces.map(({ node }) => node);
  const swings = hangs(level, nodes, new Rect(middle.x, bottom, middle.x, top));
  const sleeps = nodes.some((node) => picturesIn(node).some((name) => SLEEPING.test(name)));
  const known = isRooted(nodes, whole) ? 2 : SIGNS.length;
  const sign = SIGNS[swings ? 1 : sleeps ? 0 : Math.floor(Math.random() * known)];
  const about = { x: middle.x, y: swings ? top : bottom };
  const pose = (time: number) => sign(time / STIRS, height);
  for (const node of nodes) lively.stir(node, { about, seconds: STIRS, pose });
}

/** Whoever can blinks now and then, and sometimes one of the living stirs, as long as nobody touches the page. */
export function idle(page: Component): void {
  if (!lively.moves) return;
  const level = page.node;
  const labels = level.gather(Label).filter(({ node }) => inQuestion(node));
  const asked = labels.map(({ string }) => string).join('');
  if (ALIKE.test(asked)) return;
  const rests = () => lively.moves && !touches.busy && !!(level.get('Level') as Level | null)?.open;

  for (const sprite of level.gather(Sprite).filter((one) => eyesOf(one).length)) {
    const { node } = sprite;
    const blink = () => {
      if (rests() && node.shown && !moved.has(sprite) && !isCarriedAlong(node)) {
        for (const lid of eyesOf(sprite)) lively.cover(node, lid, BLINK);
      }
      page.after(Math.random() < 0.15 ? 2 * BLINK : between(3, 6), blink);
    };
    page.after(between(1, 5), blink);
  }

  if (JUDGED.test(asked)) return;
  /** Where things were the last time: a page that moves by itself needs no more of it. */
  let before = '';
  const stir = () => {
    page.after(between(2, 4), stir);
    if (!rests() || isActing(level)) return;
    const all = restless(level);
    const now = all.map(({ whole: { left, top } }) => `${left} ${top}`).join();
    if (now === before && all.length) stirOne(level, all[Math.floor(Math.random() * all.length)]);
    before = now;
  };
  page.after(1, stir);
}

// --- under a finger

const GIVES = 0.05;
const SPRINGS = 0.25;

/** What a finger presses gives, with all that lies on it, and springs back; what moves by its own rule does only that. */
export function press(level: Node, thing: Node, isHeld: () => boolean): void {
  if (!lively.moves || !isThing(thing) || isCarriedAlong(thing) || isActing(thing)) return;
  const place = seen(thing);
  const on = piecesIn(level).filter(
    (one) => !one.isPlace && !one.node.isPartOf(thing) && !thing.isPartOf(one.node) && covered(one.place, place) > 0.6,
  );
  const where = () => [thing.x, thing.y, thing.rotation, thing.scaleX, thing.scaleY].join();
  const before = where();
  let freed = Number.POSITIVE_INFINITY;
  const pose = (time: number): Pose | null => {
    if (time < freed && !(isHeld() && where() === before)) freed = time;
    const back = Math.max(0, time - freed) / SPRINGS;
    if (back >= 1) return null;
    const size = 1 - GIVES * Math.min(1, time / 0.05) * Math.cos(back * 3 * Math.PI) * (1 - back) ** 2;
    return { wide: size, high: size };
  };
  for (const node of [thing, ...on.map(({ node }) => node)]) lively.stir(node, { about: place.middle, pose });
}
