import { type HttpRequest, type HttpTransport, NO_RESPONSE } from '../http.ts';
import { readFile } from './files.ts';
import { runtime } from './runtime.ts';

type Answer = WechatMinigame.RequestSuccessCallbackResult;

const request = (
  { url, method, headers, body }: HttpRequest,
  more: { responseType?: 'arraybuffer'; timeout?: number } = {},
) =>
  new Promise<Answer>((success, fail) => {
    if (!runtime.request) throw new Error('no requests');
    runtime.request({ url, method, header: headers, data: body, ...more, success, fail });
  });

export const runtimeRequests: HttpTransport = {
  async send(asked) {
    // Without a game service, files of the build hold the responses.
    if (!/^https?:/.test(asked.url)) return { status: 200, text: await readFile(asked.url.split('?')[0]) };
    const { statusCode, data } = await request(asked);
    return { status: statusCode, text: data as string };
  },
  /** Mini-games can't wait for a response. */
  sendSync: () => NO_RESPONSE,
  sendAndForget(asked) {
    request(asked).catch((error) => console.warn('request', error));
    return true;
  },
  async fetchBytes(url, timeout) {
    const { statusCode, data } = await request({ method: 'GET', url }, { responseType: 'arraybuffer', timeout });
    return { status: statusCode, bytes: data as ArrayBuffer };
  },
};
