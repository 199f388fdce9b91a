export interface WebPageProps {
  /** An address, or a page of its own. */
  source: { uri: string } | { html: string };
  /** The page can't be loaded. A browser doesn't tell. */
  onError: () => void;
}
