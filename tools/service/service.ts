import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { dirname } from 'node:path';
import { text } from 'node:stream/consumers';
import type { Plugin } from 'vite';

/** Read anew for each request, so that a changed switch holds from the next visit of the start page on. */
const ANSWERS = new URL('./answers.json', import.meta.url);
const ARCHIVES = process.env.ARCHIVES || 'out/archives.json';

const readJson = (file: URL | string): Record<string, unknown> => JSON.parse(readFileSync(file, 'utf8'));

function keepArchives(all: Record<string, unknown>): void {
  mkdirSync(dirname(ARCHIVES), { recursive: true });
  writeFileSync(`${ARCHIVES}.new`, JSON.stringify(all, null, 2));
  renameSync(`${ARCHIVES}.new`, ARCHIVES);
}

function isSigned(query: URLSearchParams): boolean {
  const pairs = [...query].filter(([name]) => name !== 'sign').sort(([a], [b]) => (a < b ? -1 : 1));
  const line = pairs.map((pair) => pair.join('=')).join('&');
  return createHash('md5').update(line.toLowerCase()).digest('hex') === query.get('sign');
}

/** One archive for each player of each build. */
function archive(action: string, player: URLSearchParams, query: URLSearchParams): unknown {
  const key = `${player.get('app_name')}/${player.get('uuid')}`;
  const all = existsSync(ARCHIVES) ? readJson(ARCHIVES) : {};
  if (action === 'info') return all[key] ?? {};
  if (action === 'save') {
    if (!isSigned(query)) return { is_success: 0 };
    all[key] = JSON.parse(player.get('data') ?? '');
  } else delete all[key];
  keepArchives(all);
  return { is_success: 1 };
}

/** What the maker's game service would answer. */
async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
  const { pathname, searchParams: query } = new URL(request.url ?? '', 'http://service');
  const path = pathname.slice(1);
  const send = (status: number, answer: object) => {
    response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' });
    response.end(JSON.stringify(answer));
  };
  try {
    const action = /^common\/archive\/(info|save|delete)$/.exec(path)?.[1];
    const form = request.method === 'POST' ? new URLSearchParams(await text(request)) : query;
    const answers = readJson(ANSWERS);
    if (action) send(200, { data: archive(action, form, query) });
    else if (path in answers) send(200, { data: answers[path] });
    else send(404, { error: `nothing at ${path}` });
  } catch (error) {
    send(400, { error: String(error) });
  }
}

/** Stands in for the game service, below the game's own address. */
export const gameService = (): Plugin => ({
  name: 'game-service',
  configureServer: ({ middlewares }) => {
    middlewares.use('/service', serve);
  },
  configurePreviewServer: ({ middlewares }) => {
    middlewares.use('/service', serve);
  },
});
