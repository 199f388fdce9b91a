import { routeExamples } from '@/app/routeExamples';

/** A value as JavaScript, functions included, to hand it to a page. */
function sourceOf(value: unknown): string {
  if (typeof value === 'function') return String(value);
  if (Array.isArray(value)) return `[${value.map(sourceOf).join()}]`;
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'undefined';
  const members = Object.entries(value).map(
    ([name, member]) => `${JSON.stringify(name)}: ${sourceOf(member)}`,
  );
  return `{ ${members.join()} }`;
}

/** Believable parameters for a route, as `AppPage.open` takes them. */
export const exampleParams = (route: string) =>
  sourceOf((routeExamples as Record<string, object | undefined>)[route] ?? {});
