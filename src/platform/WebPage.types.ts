export interface PageCredentials {
  /** The only addresses that may know the user. A page belongs to one when scheme, host and port are the same. */
  allowed: readonly string[];
  headers?: Readonly<Record<string, string>>;
  cookies?: Readonly<Record<string, string>>;
}

export interface WebPageProps {
  /** An address, or a page of its own. */
  source: { uri: string } | { html: string };
  /** Goes along with the request for the page, and with no redirect to elsewhere. Nothing of such a page is kept. */
  credentials?: PageCredentials;
  /** Runs in the page after each load. */
  script?: string;
  /** Gets what the page posts to the app. Any page may have written it, so trust it as little as the page. */
  onMessage?: (text: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page can't be loaded, with the system's name for the reason. */
  onError: (reason: string) => void;
}
