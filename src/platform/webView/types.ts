import type {Ref} from 'react';

export type WebViewHandle = {
  /** Steps back in the page's own history; false when there is no earlier page. */
  goBack(): boolean;
};

export type Visitor = {
  /** Changes with the user. Sites get to see it. */
  mark: string;
  /** The last page was opened for somebody else. */
  isNew: boolean;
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
  /** Whoever is new meets nothing that sites keep of others. A browser gives the app no say in that. */
  visitor: Visitor;
  onLoadStart(): void;
  onLoadEnd(): void;
  onError(reason: string): void;
  /** The page came with an error status, which a browser does not tell. */
  onHttpError(reason: string): void;
  /** A browser can only tell the first address of a frame. */
  onPageChange(page: {url: string; title: string}): void;
  /** `origin` is that of the page that has posted the text: the view may have moved on from the one it opened. */
  onMessage(text: string, origin?: string): void;
};
