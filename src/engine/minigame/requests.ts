import { type HttpRequest, type HttpTransport, NO_RESPONSE } from '../http.ts';
import { readFile } from './files.ts';
import { runtime } from './runtime.ts';

/** Sends a request. Without `dataType`, the runtime would parse JSON itself. */
const request = <T extends string | ArrayBuffer>(
  { url, method, headers = {}, body, timeout }: HttpRequest,
  responseType: 'text' | 'arraybuffer',
) =>
  new Promise<{ status: number; data: T }>((done, fail) => {
    if (!runtime.request) throw new Error('no requests');
    runtime.request<T>({
      url,
      method,
      // In lower case, because the runtime has a default value for "content-type".
      header: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
      ...(body !== undefined && { data: body }),
      ...(timeout && { timeout }),
      dataType: 'text',
      responseType,
      success: ({ statusCode, data }) => done({ status: statusCode, data }),
      fail: ({ errMsg }) => fail(new Error(errMsg)),
    });
  });

/** Without a game service, files of the build hold the responses. */
async function readResponse(url: string) {
  try {
    return { status: 200, text: await readFile(url.split('?')[0]) };
  } catch {
    return { status: 404, text: '' };
  }
}

export const runtimeRequests: HttpTransport = {
  async send(asked) {
    if (!/^https?:/.test(asked.url)) return readResponse(asked.url);
    const { status, data } = await request<string>(asked, 'text');
    return { status, text: data };
  },
  /** Mini-games can't wait for a response. */
  sendSync: () => NO_RESPONSE,
  sendAndForget(asked) {
    runtimeRequests.send(asked).catch((error) => console.warn('request', error));
    return true;
  },
  async fetchBytes(url, timeout) {
    const { status, data } = await request<ArrayBuffer>({ method: 'GET', url, timeout }, 'arraybuffer');
    return { status, bytes: data };
  },
};
