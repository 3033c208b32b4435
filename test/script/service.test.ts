import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, test } from 'vitest';
import { serve } from '../../tools/service/service.ts';

const ARCHIVE = '/common/archive/info?app_name=nobody&uuid=1';

test.each([
  ['127.0.0.1', ARCHIVE, 200],
  ['::1', ARCHIVE, 200],
  ['192.168.1.7', ARCHIVE, 403],
  ['::ffff:10.0.0.2', `/${ARCHIVE}`, 403],
  ['192.168.1.7', '/common/config/info', 200],
])('the stand-in answers %s on %s with %i', async (caller, path, expected) => {
  const server = createServer((asked, response) => {
    Object.defineProperty(asked.socket, 'remoteAddress', { value: caller });
    serve(asked, response);
  }).listen(0);
  const { port } = server.address() as AddressInfo;
  const status = await new Promise((done) => {
    request({ port, path, agent: false }, (answer) => done(answer.resume().statusCode)).end();
  });
  server.close();
  expect(status).toBe(expected);
});
