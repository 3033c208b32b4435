import { atStepEnd, later } from './clock.ts';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string;
  timeout?: number;
}

/** Status 0 means that there was no response. */
export interface HttpAnswer {
  status: number;
  text: string;
  timedOut?: boolean;
}

/** Sends the requests; tests replace it. */
interface Wire {
  send(request: HttpRequest): Promise<HttpAnswer>;
  /** Blocks until the response is there. */
  sendNow(request: HttpRequest): HttpAnswer;
  /** Sends the request even while the page closes, and ignores the response. */
  sendOff(request: HttpRequest): boolean;
}

const NOBODY: HttpAnswer = { status: 0, text: '' };

const browser: Wire = {
  async send({ method, url, headers, body }) {
    const response = await fetch(url, { method, headers, body });
    return { status: response.status, text: await response.text() };
  },
  sendNow({ method, url, headers, body }) {
    const request = new XMLHttpRequest();
    try {
      request.open(method, url, false);
      for (const [name, value] of Object.entries(headers ?? {})) request.setRequestHeader(name, value);
      request.send(body);
      return { status: request.status, text: request.responseText };
    } catch {
      return NOBODY;
    }
  },
  sendOff({ method, url, headers, body }) {
    fetch(url, { method, headers, body, keepalive: true }).catch(() => {});
    return true;
  },
};

export const http = {
  wire: browser,

  /** Sends a request and calls `done` exactly once, at the end of a frame. */
  send(request: HttpRequest, done: (answer: HttpAnswer) => void): void {
    let open = true;
    const finish = (result: HttpAnswer) => {
      if (!open) return;
      open = false;
      stop();
      atStepEnd(() => done(result));
    };
    const stop = later(request.timeout ?? 5000, () => finish({ ...NOBODY, timedOut: true }));
    http.wire.send(request).then(finish, () => finish(NOBODY));
  },
};
