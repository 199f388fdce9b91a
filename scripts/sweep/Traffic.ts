import type { Page, Request } from 'playwright-core';

/** A moment without calls, after which a screen has all its answers. */
const QUIET = 80;
const PATIENCE = 15_000;

const isWrite = (request: Request) =>
  request.method() !== 'GET' && !/"query":"\s*query/.test(request.postData() ?? '');

/**
 * No dialog says that these refuse: maps and the list of handsets know nothing of the session, web pages say it
 * themselves, and nobody waits for the log of errors.
 */
const isNoService = (request: Request) =>
  /^\/(map|employee_app|back-office|link-test|log)(\/|$)/.test(new URL(request.url()).pathname);

/** What the page asks of the services, and how they answer. */
export class Traffic {
  private readonly underWay = new Set<Request>();
  private lastEnd = 0;
  /** Since the last `forget`. */
  statuses: number[] = [];
  writes = 0;

  constructor(private readonly page: Page) {
    const end = (request: Request) => {
      this.underWay.delete(request);
      this.lastEnd = Date.now();
    };
    page.on('request', (request) => {
      // A map starts workers of its own, whose code is no call and never ends as one.
      if (request.url().startsWith('blob:')) return;
      this.underWay.add(request);
      if (isWrite(request)) this.writes += 1;
    });
    page.on('response', (response) => {
      // A picture that is refused has its placeholder, and no dialog.
      const request = response.request();
      if (request.resourceType() !== 'image' && !isNoService(request)) this.statuses.push(response.status());
    });
    page.on('requestfinished', end);
    page.on('requestfailed', end);
  }

  forget() {
    this.statuses = [];
    this.writes = 0;
  }

  /** Waits until every call has ended and no other has followed; gives false if that never happens. */
  async quiet() {
    const start = Date.now();
    do {
      if (Date.now() - start > PATIENCE) return false;
      await this.page.waitForTimeout(20);
    } while (this.underWay.size > 0 || Date.now() - Math.max(this.lastEnd, start) < QUIET);
    return true;
  }
}
