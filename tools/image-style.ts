// Adds outlines and shading to ready-made SVG images.

import { absolutize, normalize, parsePath } from 'path-data-parser';
import { INK, SHADE } from '../src/engine/look/colors.ts';
import { EYES } from '../src/resources/pictures/eyes.ts';

/** Shift of each shape's bright area, to leave a shadow at one edge: x and y in % of the image's width. */
const LIGHT_OFFSET = [-5, -6];

type Spot = readonly [x: number, y: number];

/** Converts a path to polygons. Curves become short straight lines. */
function outlines(d: string): Spot[][] {
  const lines: Spot[][] = [];
  let at: Spot = [0, 0];
  for (const { key, data } of normalize(absolutize(parsePath(d)))) {
    const end: Spot = [data[data.length - 2], data[data.length - 1]];
    if (key === 'M') lines.push([end]);
    if (key === 'L') lines.at(-1)?.push(end);
    if (key === 'C') {
      const [[ax, ay], [bx, by, cx, cy]] = [at, data];
      for (let i = 1; i <= 6; i++) {
        const [t, u] = [i / 6, 1 - i / 6];
        const weigh = (a: number, b: number, c: number, e: number) =>
          u ** 3 * a + 3 * u * u * t * b + 3 * u * t * t * c + t ** 3 * e;
        lines.at(-1)?.push([weigh(ax, bx, cx, end[0]), weigh(ay, by, cy, end[1])]);
      }
    }
    if (key !== 'Z') at = end;
  }
  return lines;
}

function measure(d: string): { area: number; thick: number } {
  let round = 0;
  const areas = outlines(d).map((line) => {
    let area = 0;
    for (const [i, [x, y]] of line.entries()) {
      const [toX, toY] = line[(i + 1) % line.length];
      area += (x * toY - toX * y) / 2;
      round += Math.hypot(toX - x, toY - y);
    }
    return area;
  });
  const [one, other] = areas;
  // Two mirrored shapes, such as legs, have areas with opposite signs.
  const isPair = areas.length === 2 && Math.abs(one + other) < 0.15 * Math.abs(one);
  const area = isPair ? Math.abs(one) : Math.abs(areas.reduce((sum, part) => sum + part, 0));
  return { area, thick: (2 * area) / (isPair ? round / 2 : round) };
}

/** Colour of the lines inside hands. These lines get no outline. */
const HAND_LINE_COLOR = '#d98b66';

/** Skin has a warmer shade than `shaded` would compute. */
const SHADED_SKIN: Record<string, string> = { '#ffd9b8': '#f9c9a4' };

const shaded = (color: string): string => {
  if (SHADED_SKIN[color]) return SHADED_SKIN[color];
  const parts = [1, 3, 5].map((at) => {
    const [part, dusk] = [color, SHADE].map((one) => Number.parseInt(one.slice(at, at + 2), 16));
    return Math.round(part * 0.78 + dusk * 0.22);
  });
  return `#${parts.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
};

/** Adds outlines and shading to an SVG image, or only shading if the image `hasLines`. */
export function withOutlines(picture: string, size: number, hasLines = false): string {
  const unit = size / 100;
  let parts = 0;
  return picture.replace(/<path ([^>]*)\/>/g, (path, attributes: string) => {
    const fill = /fill="(#\w{6})"/.exec(attributes)?.[1];
    const d = /\bd="([^"]+)"/.exec(attributes)?.[1];
    if (!fill || !d || fill === HAND_LINE_COLOR || /opacity|stroke="|transform/.test(attributes)) return path;
    const { area, thick } = measure(d);
    // Small or thin parts, such as pupils and whiskers, get no outline.
    if (area < 30 * unit ** 2 || thick < 2 * unit) return path;
    const width = (area < 80 * unit ** 2 ? 0.8 : 1.1) * unit;
    const line = hasLines
      ? (/stroke-width="[^"]+"/.exec(attributes)?.[0] ?? '')
      : `stroke="${INK}" stroke-width="${+width.toFixed(2)}" stroke-linejoin="round"`;
    if (area < 400 * unit ** 2) return hasLines ? path : `<path ${attributes} ${line}/>`;
    const id = `p${parts++}`;
    const [x, y] = LIGHT_OFFSET.map((far) => +(far * unit).toFixed(2));
    return [
      `<clipPath id="${id}c"><path id="${id}" d="${d}"/></clipPath>`,
      `<g stroke="none"><use href="#${id}" fill="${shaded(fill)}"/>`,
      `<g clip-path="url(#${id}c)"><use href="#${id}" fill="${fill}" x="${x}" y="${y}"/></g></g>`,
      `<use href="#${id}" fill="none" ${line}/>`,
    ].join('');
  });
}

/** Returns large eyes that cover the small ones of an image. */
export function eyesFor(name: string): string {
  if (!Object.hasOwn(EYES, name)) return '';
  const [, ...eyes] = EYES[name];
  const oval = (fill: string, ...[x, y, wide, high]: number[]) =>
    `<ellipse fill="${fill}" cx="${+x.toFixed(2)}" cy="${+y.toFixed(2)}" rx="${+wide.toFixed(2)}" ry="${+high.toFixed(2)}"/>`;
  return eyes
    .map(([x, y, r]) => oval(INK, x, y, r * 0.78, r) + oval('#fff', x - r * 0.22, y - r * 0.38, r * 0.32, r * 0.36))
    .join('');
}
