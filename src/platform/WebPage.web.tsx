import type { WebPageProps } from './WebPage.types';

/** The sandbox gives the page an origin of its own: it can't reach the app around it. */
export const WebPage = ({ source }: WebPageProps) => (
  <iframe
    title="Nội dung"
    {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
    sandbox="allow-scripts allow-forms"
    referrerPolicy="no-referrer"
    style={{ flex: 1, border: 0 }}
  />
);
