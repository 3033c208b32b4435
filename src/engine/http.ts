import { atFrameEnd, later } from './clock.ts';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  body?: string;
  timeout?: number;
}

export interface HttpResponse {
  /** 0 if there was no response. */
  status: number;
  text: string;
  timedOut?: boolean;
}

/** Sends the requests. The program that runs the game provides this. */
export interface HttpTransport {
  send(request: HttpRequest): Promise<HttpResponse>;
  sendSync(request: HttpRequest): HttpResponse;
  /** Sends the request even while the page closes, and ignores the response. */
  sendAndForget(request: HttpRequest): boolean;
  /** Downloads a file. */
  fetchBytes(url: string, timeout: number): Promise<{ status: number; bytes: ArrayBuffer }>;
}

export const NO_RESPONSE: HttpResponse = { status: 0, text: '' };

export const http = {
  transport: {} as HttpTransport,

  /** Sends a request and calls `done` exactly once, at the end of a frame. */
  send(request: HttpRequest, done: (answer: HttpResponse) => void): void {
    let open = true;
    const finish = (result: HttpResponse) => {
      if (!open) return;
      open = false;
      stop();
      atFrameEnd(() => done(result));
    };
    const stop = later(request.timeout ?? 5000, () => finish({ ...NO_RESPONSE, timedOut: true }));
    http.transport.send(request).then(finish, () => finish(NO_RESPONSE));
  },
};
