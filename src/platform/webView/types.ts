import type {Ref} from 'react';

export type WebViewHandle = {
  /** Steps back in the page's own history; false when there is no earlier page. */
  goBack(): boolean;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** An http or https address. */
  url: string;
  /** What a screen reader calls the page. */
  label: string;
  /** Runs in every page after it loads. A browser lets no script into another site's frame. */
  pageScript: string;
  /** A window message for every page of exactly this origin, sent each time that one has loaded. */
  handOver?: {origin: string; data: object};
  onLoadStart(): void;
  onLoadEnd(): void;
  onError(reason: string): void;
  /** A browser can only tell the first address of a frame. */
  onPageChange(page: {url: string; title: string}): void;
  onMessage(text: string): void;
};
