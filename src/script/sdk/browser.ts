interface Frame {
  width: string;
  height: string;
  src: string;
  readonly style: { display: string };
  remove(): void;
}

/** The browser's functions that channels use. Only web pages have all of them. */
interface Browser {
  readonly navigator?: {
    readonly userAgent: string;
    readonly hardwareConcurrency?: number;
    readonly clipboard?: { writeText(text: string): Promise<void> };
    vibrate?(ms: number): void;
    share?(what: { title?: string; url: string }): Promise<void>;
  };
  readonly location?: { readonly href: string; readonly search: string };
  readonly document: { createElement(tag: 'iframe'): Frame; readonly body: { append(frame: Frame): void } };
  readonly URL: new (address?: string) => { readonly href: string; search: string };
  readonly URLSearchParams: new (query?: string) => { get(name: string): string | null };
}

export const browser = globalThis as object as Browser;
