import { type Context, encodeForm, type Fail, type FormFields, HttpHelper } from './util/fw_hvq_HttpHelper.ts';

export interface NetMgrConfig {
  /** Base of all paths; they begin with a slash. */
  address: string;
}

interface NetOptions extends Context {
  /** The given address is the whole one. */
  useFullUrl?: boolean;
}

/** An answer as the service's own kind of record, or as text when it is none. */
function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** The way to the maker's game service. */
export class NetMgr {
  constructor(private readonly config: NetMgrConfig) {}

  httpGet(
    path: string,
    query: FormFields,
    done: (error: unknown, answer?: unknown) => void,
    options: NetOptions = {},
  ): void {
    const url = `${this.urlOf(path, options)}?${encodeForm(query)}`;
    HttpHelper.Get(
      url,
      (text) => done(null, read(text)),
      (why) => done(why ?? new Error(path)),
      contextOf(options),
    );
  }

  httpPost(
    path: string,
    data: FormFields,
    done: (answer: unknown) => void,
    fail?: Fail,
    options: NetOptions = {},
  ): void {
    HttpHelper.Post(this.urlOf(path, options), data, (text) => done(read(text)), fail, contextOf(options));
  }

  /** Sent and forgotten, for when the app goes to the background. */
  httpPostOff(path: string, data: FormFields): void {
    HttpHelper.PostOff(this.urlOf(path, {}), data);
  }

  private urlOf(path: string, { useFullUrl }: NetOptions): string {
    return useFullUrl ? path : this.config.address.replace(/\/$/, '') + path;
  }
}

/** A request without a context of its own is sent again after a 502. */
const contextOf = ({ async }: NetOptions): Context | undefined => (async === undefined ? undefined : { async });
