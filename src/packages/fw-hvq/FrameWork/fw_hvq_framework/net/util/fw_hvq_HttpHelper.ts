import { type HttpRequest, type HttpResponse, http } from '../../../../../../engine/http.ts';

export type FormFields = Record<string, string | number | null | undefined>;

/** Options of a request, passed on to its callbacks. */
export interface Context {
  /** If false, the game stops until the response arrives. */
  async?: boolean;
  /** Number of retries so far. A request whose context lacks this field isn't retried. */
  reSendTimes?: number;
}

type Done = (text: string, context?: Context) => void;
export type Fail = (why?: Context | HttpResponse) => void;
type Plain = (error: { error: Error } | null, text?: string) => void;

const TIMEOUT = 5000;
/** Timeout in ms of `Get`. Long, so that saved progress also loads over slow connections. */
const GET_TIMEOUT = 60_000;
const MAX_RETRIES = 3;
const settings = { isLog: true, authorization: '', isNative: false };

const isSuccess = (status: number) => status >= 200 && status < 300;

/** Encodes a text like browsers encode the fields of a form. */
const encodeText = (text: string | number): string =>
  // `encodeURIComponent` throws if a text ends in the middle of an emoji.
  encodeURIComponent(String(text).replace(/[\ud800-\udfff]/gu, '\ufffd'))
    .replace(/[!'()~]/g, (char) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`)
    .replace(/%20/g, '+');

export const encodeForm = (data: FormFields): string =>
  Object.entries(data)
    .flatMap(([key, value]) => (value == null ? [] : `${encodeText(key)}=${encodeText(value)}`))
    .join('&');

function request(method: 'GET' | 'POST', url: string, data?: FormFields): HttpRequest {
  const headers: Record<string, string> = {};
  if (settings.authorization) headers.authorization = settings.authorization;
  if (settings.isNative) headers['Accept-Encoding'] = 'gzip,deflate';
  if (method === 'GET') return { method, url, headers, timeout: TIMEOUT };
  headers['Content-Type'] = 'application/x-www-form-urlencoded';
  return { method, url, headers, timeout: TIMEOUT, body: encodeForm(data ?? {}) };
}

function sendPlain(asked: HttpRequest, done?: Plain): void {
  const name = `http ${asked.method.toLowerCase()}`;
  http.send(asked, ({ status, text, timedOut }) => {
    if (isSuccess(status)) done?.(null, text);
    else if (status) done?.({ error: new Error(`${name} status = ${status}`) }, text);
    else done?.({ error: new Error(`${name} ${timedOut ? 'ontimeout' : 'onerror'}`) });
  });
}

function sendLogged(asked: HttpRequest, done?: Done, fail?: Fail, context?: Context): void {
  const { method, url } = asked;
  const tag = method === 'GET' ? '[Http][Get]' : '[Http][Post]';
  // The query string identifies the player, so it isn't logged.
  const [place] = url.split('?');
  if (settings.isLog) console.log(`${tag}[发起请求] url : ${place}`);

  const onResponse = (answer: HttpResponse) => {
    const { status, text, timedOut } = answer;
    if (isSuccess(status)) {
      if (settings.isLog) console.log(`${tag}[请求成功] status : ${status}, url : ${place}`);
      done?.(text, context);
    } else if (status === 502 && (!context || (context.reSendTimes ?? MAX_RETRIES) < MAX_RETRIES)) {
      const again = context ?? {};
      again.reSendTimes = (again.reSendTimes ?? 0) + 1;
      console.warn(`${tag}[502] reSendTimes : ${again.reSendTimes}, url : ${place}`);
      sendLogged(asked, done, fail, again);
    } else if (status) {
      const where = method === 'GET' ? `, url : ${place}` : '';
      if (settings.isLog) console.log(`${tag}[请求失败] status : ${status}${where}`);
      fail?.(context);
    } else {
      if (settings.isLog && timedOut) console.warn(`${tag}[请求超时] [event] : `, place, answer);
      else if (settings.isLog) console.error(`${tag}[请求异常] [event] : `, place, answer);
      fail?.(answer);
    }
  };

  if (context?.async === false) onResponse(http.transport.sendSync(asked));
  else http.send(asked, onResponse);
}

export const HttpHelper = {
  Get2: (url: string, done?: Plain) => sendPlain(request('GET', url), done),
  Post2: (url: string, data: FormFields, done?: Plain) => sendPlain(request('POST', url, data), done),

  Get: (url: string, done?: Done, fail?: Fail, context?: Context) =>
    sendLogged({ ...request('GET', url), timeout: GET_TIMEOUT }, done, fail, context),
  Post: (url: string, data: FormFields, done?: Done, fail?: Fail, context?: Context) =>
    sendLogged(request('POST', url, data), done, fail, context),

  /** Works even while the page closes. Ignores the response. */
  PostAndForget: (url: string, data: FormFields) => http.transport.sendAndForget(request('POST', url, data)),

  Set(change: Partial<typeof settings>): void {
    Object.assign(settings, change);
  },
};
