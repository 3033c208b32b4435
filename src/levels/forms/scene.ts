import { node, part } from '../../engine/bindings.ts';
import { BoxCollider } from '../../engine/colliders.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { EditBox } from '../../engine/edit-box.ts';
import { Label } from '../../engine/label.ts';
import { BLUE, CREAM, GREEN, INK, type Layer, type Shape, YELLOW } from '../../engine/look/shapes.ts';
import { pieces, textWidth, wrap } from '../../engine/look/text.ts';
import type { Look } from '../../engine/look/textures.ts';
import { type ClickData, type NodeData, type Prefab, prefab, use } from '../../engine/scene-data.ts';
import { velto_kfw_TouchDragger } from '../../script/velto_kfw_TouchDragger.ts';
import { AutoLevel } from './auto.ts';
import { OptionLevel } from './classic.ts';
import type { Level } from './level.ts';

/** Plain text, or text with words and gaps in it that are nodes of their own. */
export type Line = string | readonly (string | NodeData)[];

/** What a level says: its question, and what the panels around it tell. */
export interface Words {
  ask: Line;
  hint: string;
  answer: string;
  praise: string;
}

export interface LevelPrefab extends Prefab {
  words: Words;
}

export interface Extra {
  /** Sets fields of the level; nodes are named with `node('path')`. */
  bind?: object;
  /** Where the tick stands; by default on the right option, or in the middle. */
  tick?: readonly [number, number];
  /** Rings the right option before the tick. */
  ring?: boolean;
  /** Height of the question. */
  askY?: number;
}

type Spot = readonly [number, number];
type LevelClass = ComponentClass<Level>;
type Rest = Partial<NodeData>;

const ASK_Y = 468;
const ASK_WIDTH = 670;
const ASK_SIZE = 44;
const LINE_HEIGHT = ASK_SIZE * 1.3;

// --- things

/** Calls a handler of the level when tapped. */
export const tap = (handler: string, data: string | number = ''): ClickData => ({
  on: 'Level',
  handler,
  data: String(data),
});

/** A picture by name, or something drawn. */
export const thing = (name: string, at: Spot, look: Look, size: number | Spot = 150, rest: Rest = {}): NodeData => ({
  name,
  at,
  look,
  size: typeof size === 'number' ? [size, size] : size,
  ...rest,
});

export const text = (name: string, at: Spot, words: string, size = ASK_SIZE, rest: Rest = {}): NodeData => ({
  name,
  at,
  text: { text: words, size },
  ...rest,
});

/** Holds things together; as large as the play area unless told otherwise. */
export const group = (name: string, at: Spot, children: NodeData[], rest: Rest = {}): NodeData => ({
  name,
  at,
  children,
  ...rest,
});

/** Something hidden in a picture, seen faintly until it is found. */
export const spot = (index: number, at: Spot, look: Look, size: number, rest: Rest = {}): NodeData =>
  thing(`spot${index}`, at, look, size, { opacity: 60, click: tap('clickBtn', index), ...rest });

/** Follows the finger, over whatever lies there. */
export const draggable: Rest = { parts: [use(velto_kfw_TouchDragger)], z: 1 };

/** A word of the question line that can be touched. */
export const word = (name: string, words: string, rest: Rest = {}): NodeData =>
  text(name, [0, 0], words, ASK_SIZE, rest);

/** On things that open the answer video. */
export const withVideo: Rest = { children: [thing('videoIcon', [50, 50], 'own/video', 60)] };

export const hidden = (node: NodeData): NodeData => ({ ...node, hidden: true });

const BOX: Spot = [250, 230];

interface OptionRest extends Rest {
  /** Size of the picture in it. */
  pic?: number;
  fill?: string;
}

/** A card with a picture, judged by its number; a caption stands under the picture. */
export function option(
  name: string,
  at: Spot,
  picture: Look,
  data: number,
  caption = '',
  { pic, fill = '#fff', ...rest }: OptionRest = {},
): NodeData {
  const size = rest.size ?? BOX;
  const side = pic ?? Math.min(size[0], size[1]) * (caption ? 0.62 : 0.8);
  const layers: Layer[] = [
    { look: { draw: 'box', fill }, size },
    { look: picture, size: [side, side], at: [0, caption ? size[1] * 0.11 : 0] },
  ];
  if (caption) layers.push({ look: written(caption, 34), size: [size[0], 44], at: [0, -size[1] * 0.33] });
  return { name, at, size, look: { draw: 'layers', layers }, click: tap('onBtn', data), ...rest };
}

/** A card with words on it. */
export function answer(name: string, at: Spot, words: string, data: number, rest: OptionRest = {}): NodeData {
  const size = rest.size ?? [250, 110];
  const letters = Math.min(56, (size[0] - 40) / (textWidth(words, 1) || 1));
  const { fill = '#fff', pic: _, ...more } = rest;
  return { name, at, size, look: card(words, size, fill, letters), click: tap('onBtn', data), ...more };
}

/** Places in rows around a middle; a short last row stands in the middle too. */
export function rows(count: number, columns: number, [dx, dy]: Spot, middle = -10): Spot[] {
  const lines = Math.ceil(count / columns);
  return Array.from({ length: count }, (_, i) => {
    const line = Math.floor(i / columns);
    const inLine = line === lines - 1 ? count - line * columns : columns;
    return [((i % columns) - (inLine - 1) / 2) * dx, middle + ((lines - 1) / 2 - line) * dy];
  });
}

type Row = readonly [name: string, what: Look, data: number, caption?: string];

/** Picture cards in rows of two or three. */
export function cards(columns: 2 | 3, all: readonly Row[], rest: OptionRest = {}): NodeData[] {
  const size: Spot = columns === 2 ? [320, 240] : [222, 205];
  const spots = rows(all.length, columns, columns === 2 ? [370, 260] : [242, 228]);
  return all.map(([name, what, data, caption], i) => option(name, spots[i], what, data, caption, { size, ...rest }));
}

/** Cards with words, in rows; `middle` is the height of their middle. */
export function answers(
  columns: 1 | 2 | 3,
  all: readonly (readonly [name: string, words: string, data: number])[],
  middle = -10,
  rest: OptionRest = {},
): NodeData[] {
  const size = rest.size ?? ([[560, 104] as const, [300, 120] as const, [210, 120] as const][columns - 1] as Spot);
  const spots = rows(all.length, columns, [size[0] + 30, size[1] + 30], middle);
  return all.map(([name, words, data], i) => answer(name, spots[i], words, data, { size, ...rest }));
}

const written = (words: string, size: number): Shape => ({ draw: 'text', lines: words.split('\n'), size });

const card = (words: string, size: Spot, fill: string, letters = 44): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill }, size },
    { look: written(words, letters), size },
  ],
});

/** A button of the level's own. */
export const key = (
  name: string,
  at: Spot,
  words: string,
  click: ClickData | null,
  size: Spot = [100, 96],
  fill = '#fff',
): NodeData => ({ name, at, size, look: card(words, size, fill), click: click ?? undefined });

/** A key whose words change. */
export const startKey = (
  name: string,
  at: Spot,
  words: string,
  click: ClickData,
  size: Spot = [260, 110],
): NodeData => ({
  name,
  at,
  size,
  look: { draw: 'box', fill: YELLOW },
  click,
  children: [text('label', [0, 0], words, 48)],
});

// --- marks

const mark = (name: string, at: Spot, look: Shape, size: number): NodeData => ({
  name,
  at,
  size: [size, size],
  look,
  z: 2,
  opacity: 0,
  hidden: true,
});

const TICK: Shape = { draw: 'tick' };
const CROSS: Shape = { draw: 'cross' };
const RING: Shape = { draw: 'ring' };

/** A cross for one thing of several. */
export const cross = (name: string, at: Spot): NodeData => mark(name, at, CROSS, 150);

/** A larger one, for a whole picture beside the answer keys. */
export const wideCross = (at: Spot): NodeData => ({ ...cross('wrong1', at), size: [180, 180] });

/** A picture beside the answer keys that has a cross of its own. */
export const decoy = (name: string, at: Spot, look: Look, size?: number | Spot): NodeData[] => [
  thing(name, at, look, size, { click: tap('playFalseAction') }),
  cross('wrong1', at),
];

/** Numbers in circles that tell in which order things were tapped. */
export const badges = (count: number): NodeData[] =>
  Array.from({ length: count }, (_, i) =>
    hidden(
      thing(
        `num${i + 1}`,
        [0, 0],
        {
          draw: 'layers',
          layers: [
            { look: { draw: 'circle', fill: YELLOW }, size: [70, 70] },
            { look: written(String(i + 1), 44), size: [70, 70] },
          ],
        },
        70,
      ),
    ),
  );

/** The same, faded out, one on each thing that is counted. */
export const countMarks = (places: readonly Spot[]): NodeData[] =>
  badges(places.length).map((badge, i) => ({ ...badge, at: places[i], scale: 0.75, opacity: 0 }));

/** Goes round a thing. */
const ring = ({ at = [0, 0], size = [60, 60] }: NodeData): NodeData => ({
  ...mark('redCircle', at, RING, 0),
  size: [size[0] + 40, size[1] + 40],
});

/** Goes round the answer before the tick. */
export const redCircle = (at: Spot, size: Spot): NodeData => ring({ name: 'redCircle', at, size });

// --- the question

function question(ask: Line, y = ASK_Y): NodeData[] {
  if (typeof ask === 'string') {
    // Long questions are smaller, and keep clear of the host's title.
    const lines = wrap(ask, ASK_SIZE, ASK_WIDTH).length;
    const size = lines > 2 ? 38 : ASK_SIZE;
    const middle = Math.min(y, 526 - (lines * size * 1.3) / 2);
    return [{ name: 'title', at: [0, middle], text: { text: ask, size, width: ASK_WIDTH } }];
  }
  const lines: NodeData[][] = [[]];
  const widths = [0];
  const add = (width: number, make: (x: number) => void) => {
    if (widths[lines.length - 1] + width > ASK_WIDTH) {
      lines.push([]);
      widths.push(0);
    }
    make(widths[lines.length - 1]);
    widths[lines.length - 1] += width;
  };
  for (const one of ask) {
    if (typeof one === 'string') {
      for (const piece of pieces(one)) {
        const width = textWidth(piece, ASK_SIZE);
        add(width, (x) => {
          const line = lines[lines.length - 1];
          const last = line.at(-1);
          // Plain text goes on in the same label.
          if (last?.name === 'title' && last.text) last.text = { ...last.text, text: last.text.text + piece };
          else line.push({ name: 'title', at: [x, 0], anchor: [0, 0.5], text: { text: piece, size: ASK_SIZE } });
        });
      }
    } else {
      const width = one.size?.[0] ?? textWidth(one.text?.text ?? '', one.text?.size ?? ASK_SIZE);
      add(width, (x) => lines[lines.length - 1].push({ size: [width, LINE_HEIGHT], ...one, at: [x + width / 2, 0] }));
    }
  }
  const top = y + ((lines.length - 1) * LINE_HEIGHT) / 2;
  return lines.flatMap((line, i) =>
    line.map((node) => ({ ...node, at: [(node.at?.[0] ?? 0) - widths[i] / 2, top - i * LINE_HEIGHT] as const })),
  );
}

// --- levels

function compose(type: LevelClass, words: Words, things: NodeData[], { bind = {}, tick = [0, -40] }: Extra) {
  // Newer levels put their tick below what was answered: it grows upwards from there.
  const foot: Rest = type.prototype instanceof AutoLevel ? { anchor: [0.5, 0.1] } : {};
  const root: NodeData = {
    name: type.name,
    size: [750, 1334],
    parts: [use(type, bind)],
    children: [...things, mark('wrong', [0, -40], CROSS, 150), { ...mark('right', tick, TICK, 190), ...foot }],
  };
  return { ...prefab(root), words } satisfies LevelPrefab;
}

/** Any level: its question, its things, and the two marks, on the class that holds its rule. */
export const level = (type: LevelClass, words: Words, things: NodeData[], extra: Extra = {}): LevelPrefab =>
  compose(type, words, [...question(words.ask, extra.askY), ...things], extra);

const dataOf = (node: NodeData): number => Number([node.click ?? []].flat()[0]?.data);

/** Cards of which one is right, or none: each has a cross of its own, and the tick lands on the right one. */
export function optionLevel(type: LevelClass, words: Words, things: NodeData[], extra: Extra = {}): LevelPrefab {
  const all = [...question(words.ask, extra.askY), ...things];
  const cards = all.filter((one) => dataOf(one) > 0).sort((a, b) => dataOf(a) - dataOf(b));
  const { rightId } = new type() as unknown as { rightId: number };
  const right = cards.find((one) => dataOf(one) === rightId);
  if (rightId && !right) throw new Error(`${type.name}: no option ${rightId}`);
  const own = type.prototype instanceof OptionLevel;
  const crosses = own ? cards.map((one, i) => mark(`wrong${i + 1}`, one.at ?? [0, 0], CROSS, 150)) : [];
  const rings = extra.ring && right ? [ring(right)] : [];
  return compose(type, words, [...all, ...crosses, ...rings], { tick: right?.at, ...extra });
}

/** The answer lies over one thing of the scene, or over a word of the question. */
export function findLevel(
  type: LevelClass,
  words: Words,
  things: NodeData[],
  over: string,
  size?: Spot,
  extra: Extra = {},
): LevelPrefab {
  const all = [...question(words.ask, extra.askY), ...things];
  const spot = all.find((one) => one.name === over);
  if (!spot) throw new Error(`${type.name}: nothing called "${over}" to find`);
  const own = ring(spot);
  const answer = { ...own, size: size ?? own.size, hidden: false, click: tap('onBtn', 2), blocks: true };
  return compose(type, words, [...all, answer], extra);
}

const PANEL_Y = -260;

/** A count with minus, plus, clear and OK. */
export function counterKeys(type: LevelClass): NodeData[] {
  const newer = 'touchBtn' in type.prototype;
  const press = newer
    ? { minus: tap('touchBtn', -1), add: tap('touchBtn', 1), clear: tap('touchBtn', 0), ok: tap('sureBtn') }
    : { minus: tap('onMinusBtn'), add: tap('onAddBtn'), clear: tap('onClearBtn'), ok: tap('onOkBtn') };
  return [
    numberBox(newer ? 'result' : 'count', [0, PANEL_Y], [170, 110]),
    key('minusBtn', [-170, PANEL_Y], '－', press.minus, [110, 110], BLUE),
    key('addBtn', [170, PANEL_Y], '＋', press.add, [110, 110], BLUE),
    key('clearBtn', [-120, PANEL_Y - 125], '清零', press.clear, [200, 96]),
    key('okBtn', [120, PANEL_Y - 125], '确定', press.ok, [200, 96], GREEN),
  ];
}

/** A picture with a counter below it. */
export const counterLevel = (type: LevelClass, words: Words, things: NodeData[], extra: Extra = {}): LevelPrefab =>
  level(type, words, [...things, ...counterKeys(type)], extra);

/** The hero, the giant he can't beat, and his fire button. */
export const bossLevel = (type: LevelClass, words: Words): LevelPrefab =>
  level(type, { ...words, ask: [String(words.ask), { name: 'who', size: [70, 70], look: 'ogre' }, '！'] }, [
    thing('boss', [0, 190], 'ogre', 330),
    hidden(thing('brokenBoss', [0, 170], 'skull-and-crossbones', 260)),
    hidden(thing('boom', [0, 190], 'collision', 330)),
    thing('hero', [0, -170], 'superhero', 150),
    group('bulletRoot', [0, 0], []),
    hidden(thing('bulletPrefab', [0, 0], 'bomb', 60)),
    key('shootBtn', [0, -340], '发射', null, [260, 104], YELLOW),
  ]);

/** The mermaid, her three things, and the storm that comes for them. */
export function fusionLevel(type: LevelClass, words: Words, items: readonly [string, string, string]): LevelPrefab {
  const spots: Spot[] = [
    [-230, 270],
    [0, 310],
    [230, 270],
  ];
  const storm = (name: string, flip: boolean): NodeData =>
    thing(name, [0, 0], { draw: 'layers', layers: [{ look: 'tornado', size: [260, 260], flip }] }, 260);
  return level(type, words, [
    thing('sea', [0, -330], { draw: 'waves', fill: BLUE, height: 12 }, [760, 220]),
    thing(
      'sadGild',
      [0, -60],
      {
        draw: 'layers',
        layers: [
          { look: 'own/mermaid-scared', size: [420, 350] },
          { look: 'droplet', size: [46, 46], at: [-118, 10] },
          { look: 'droplet', size: [46, 46], at: [-20, 10] },
        ],
      },
      [420, 350],
    ),
    thing('happyGild', [0, -60], 'own/mermaid-happy', [420, 350]),
    ...spots.flatMap((at, i) => [
      thing(`itemShadow${i + 1}`, at, { draw: 'picture', name: items[i], fill: '#d9cbb0' }, 130),
      thing(`item${i + 1}`, at, items[i], 130),
    ]),
    group('tornado', [-420, 60], [storm('tornado1', false), storm('tornado2', true)]),
    key('gotoBtn', [0, -350], '开始寻找', null, [320, 110], YELLOW),
    thing('hand', [150, -420], 'own/hand', 110),
  ]);
}

/** A track for a snail below its rivals, from the left edge to the flag. */
export function raceLevel(type: LevelClass, words: Words, ducks: 1 | 2): LevelPrefab {
  const lane = (i: number) => 260 - i * 190;
  const runner = (name: string, i: number, look: string): NodeData =>
    thing(name, [-290, lane(i)], { draw: 'layers', layers: [{ look, size: [140, 140], flip: true }] }, 140);
  const tracks = Array.from({ length: ducks + 1 }, (_, i) =>
    thing(
      `lane${i}`,
      [0, lane(i) - 80],
      {
        draw: 'line',
        points: [
          [-360, 0],
          [360, 0],
        ],
        stroke: '#c9b79c',
      },
      [740, 20],
    ),
  );
  return level(type, words, [
    ...tracks,
    thing(
      'line',
      [290, lane(ducks / 2)],
      {
        draw: 'line',
        points: [
          [0, -95 * ducks - 90],
          [0, 95 * ducks + 90],
        ],
        dash: [20, 14],
      },
      [30, 190 * ducks + 200],
    ),
    thing('destination', [290, lane(ducks / 2)], 'chequered-flag', 150),
    ...Array.from({ length: ducks }, (_, i) => runner(`duck${i + 1}`, i, 'duck')),
    runner('snail', ducks, 'snail'),
    startKey('goBtn', [0, -330], '开始', tap('goBtn')),
  ]);
}

/** Lamps above, a button below each. */
export function bulbsLevel(type: LevelClass, words: Words, count: 3 | 4, extra: Extra = {}): LevelPrefab {
  const { bulbSpriteFrame, btnSpriteFrame, lightArr } = new type() as unknown as Record<string, Look[]>;
  const spots = rows(count, count, [680 / count, 0], 0);
  return level(
    type,
    words,
    spots.flatMap(([x], i) => [
      thing(`pic${i + 1}`, [x, 170], bulbSpriteFrame[Number(lightArr[i])], 190),
      thing(`btn${i + 1}`, [x, -130], btnSpriteFrame[0], 140, {
        click: 'clickBtn' in type.prototype ? tap('clickBtn', i) : undefined,
      }),
    ]),
    extra,
  );
}

/** A nail in a plank, and something to drive it in. */
export const nailLevel = (type: LevelClass, words: Words): LevelPrefab =>
  level(type, words, [
    { name: 'content', size: [750, 930] },
    thing(
      'mountain',
      [0, -185],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#a9b4ba', radius: 4 }, size: [26, 190], at: [0, -10] },
          { look: { draw: 'box', fill: '#c9d3da', radius: 6 }, size: [74, 26], at: [0, 88] },
        ],
      },
      [80, 210],
      // Felt a little early, as a stroke is fast.
      { parts: [use(BoxCollider, { width: 60, height: 270, offset: { x: 0, y: 30 } })] },
    ),
    thing('plank', [0, -265], { draw: 'box', fill: '#d9a066', radius: 6 }, [750, 170]),
    thing('striker', [200, 310], { draw: 'box' }, [250, 200], {
      parts: [use(BoxCollider, { width: 100, height: 150 })],
    }),
  ]);

/** A nine of hearts that counts its taps. */
export const tapCounterLevel = (type: LevelClass, words: Words): LevelPrefab =>
  level(type, words, [
    thing(
      'card',
      [0, 130],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box' }, size: [270, 370] },
          { look: written('9', 170), size: [270, 180], at: [0, 50] },
          { look: 'heart-suit', size: [90, 90], at: [0, -110] },
        ],
      },
      [270, 370],
      { click: tap('onBtn') },
    ),
    numberBox('count', [0, -140], [190, 100]),
    key('clearBtn', [-130, -270], '清零', tap('onClearBtn'), [220, 96]),
    key('okBtn', [130, -270], '确定', tap('onOkBtn'), [220, 96], GREEN),
  ]);

const numberBox = (label: string, at: Spot, size: Spot): NodeData => ({
  name: 'countBox',
  at,
  size,
  look: { draw: 'box', fill: CREAM },
  children: [text(label, [0, 0], '0', 64)],
});

/** Ten digits, clear and OK around a number, or around another `box`. */
export function keypadKeys(type: LevelClass, box?: NodeData): NodeData[] {
  const newer = 'numBtn' in type.prototype;
  const [digit, clear, ok] = newer ? ['numBtn', 'clearBtn', 'sureBtn'] : ['onNumBtn', 'onClearBtn', 'onOkBtn'];
  const digits = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0].map((n, i) =>
    key(`numBtn${n}`, [-268 + (i % 5) * 134, -225 - Math.floor(i / 5) * 108], String(n), tap(digit, n), [122, 98]),
  );
  return [
    box ?? numberBox(newer ? 'result' : 'count', [-100, -112], [320, 100]),
    ...digits,
    key('clearBtn', [134, -112], '清除', tap(clear), [122, 98]),
    key('okBtn', [268, -112], '确定', tap(ok), [122, 98], GREEN),
  ];
}

/** A picture with a keypad below it. */
export const keypadLevel = (type: LevelClass, words: Words, things: NodeData[], extra: Extra = {}): LevelPrefab =>
  level(type, words, [...things, ...keypadKeys(type)], extra);

/** A field to type in, and OK. */
export function typedLevel(type: LevelClass, words: Words, things: NodeData[], extra: Extra = {}): LevelPrefab {
  const newer = 'sureBtn' in type.prototype;
  const field: NodeData = {
    name: 'editBox',
    at: [-80, -230],
    size: [440, 110],
    look: { draw: 'box', fill: CREAM },
    parts: [use(EditBox, { label: part(Label, 'typed') })],
    children: [
      text('typed', [0, 0], ''),
      { name: 'inputBg', text: { text: '点这里写答案', size: 38, color: '#b39b84' } },
    ],
  };
  const ok = key('okBtn', [240, -230], '确定', tap(newer ? 'sureBtn' : 'onOkBtn'), [170, 110], YELLOW);
  return level(type, words, [...things, field, ok], extra);
}

/**
 * Things to drag, listed in the order of their numbers; a word of the question stands in the list by its name.
 * The others are there to look at.
 */
export function dropLevel(
  type: LevelClass,
  words: Words,
  items: (NodeData | string)[],
  others: NodeData[] = [],
  extra: Extra = {},
): LevelPrefab {
  const names = items.map((one) => (typeof one === 'string' ? one : one.name));
  const nodes = items.filter((one): one is NodeData => typeof one !== 'string');
  // A word that is dragged must lie inside the area, or it could never leave its line.
  const askY = names.length > nodes.length ? 420 : ASK_Y;
  return level(type, words, [...others, ...nodes], {
    askY,
    ...extra,
    bind: { bagArray: names.map((name) => node(name)), ...extra.bind },
  });
}

/** Follows the finger. */
export const drag = (name: string, at: Spot, look: Look, size: number | Spot = 150, rest: Rest = {}): NodeData =>
  thing(name, at, look, size, rest);

/** A small scene with steps. */
export const stepLevel = level;

export { BLUE, CREAM, GREEN, INK, YELLOW };
