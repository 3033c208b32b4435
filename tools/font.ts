import { readFileSync } from 'node:fs';
import { inflateSync } from 'node:zlib';

/** The parts of a font, as it is or packed for the web. */
function tables(font: Buffer): Map<string, Buffer> {
  const packed = font.toString('latin1', 0, 4) === 'wOFF';
  const found = new Map<string, Buffer>();
  for (let i = 0; i < font.readUInt16BE(packed ? 12 : 4); i++) {
    const entry = packed ? 44 + i * 20 : 12 + i * 16;
    const [offset, length, size] = (packed ? [4, 8, 12] : [8, 12, 12]).map((at) => font.readUInt32BE(entry + at));
    const data = font.subarray(offset, offset + length);
    found.set(font.toString('latin1', entry, entry + 4), length < size ? inflateSync(data) : data);
  }
  return found;
}

/** Pairs of character and glyph, from the font's map of the basic plane. */
function* glyphs(cmap: Buffer): Generator<[number, number]> {
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const map = cmap.subarray(cmap.readUInt32BE(8 + i * 8));
    if (map.readUInt16BE(0) !== 4) continue;
    const bytes = map.readUInt16BE(6);
    for (let segment = 0; segment < bytes; segment += 2) {
      const end = map.readUInt16BE(14 + segment);
      const [start, delta, range] = [1, 2, 3].map((part) => map.readUInt16BE(16 + part * bytes + segment));
      for (let code = start; code <= end && code < 0xffff; code++) {
        const at = 16 + 3 * bytes + segment + range + (code - start) * 2;
        const glyph = range ? map.readUInt16BE(at) : code;
        if (glyph) yield [code, (glyph + delta) & 0xffff];
      }
    }
    return;
  }
}

/** Characters of a font, each with its advance in thousandths of an em. */
export function* measure(file: string): Generator<[number, number]> {
  const font = tables(readFileSync(`node_modules/${file}`));
  const table = (name: string): Buffer => font.get(name) as Buffer;
  const em = table('head').readUInt16BE(18);
  const measured = table('hhea').readUInt16BE(34);
  for (const [code, glyph] of glyphs(table('cmap'))) {
    const advance = table('hmtx').readUInt16BE(Math.min(glyph, measured - 1) * 4);
    yield [code, Math.round((advance / em) * 1000)];
  }
}
