import { foldText } from './foldText';

/** Cuts the text around what the app's searches would find in it: the odd parts are the matches, as written. */
export function splitMatches(text: string, search: string): string[] {
  const wanted = foldText(search.trim());
  if (!wanted) return [text];

  // A folded letter may be shorter or longer than the written one: `starts` leads back from each to its place.
  let folded = '';
  const starts: number[] = [];
  let place = 0;
  for (const letter of text) {
    for (const plain of foldText(letter)) {
      folded += plain;
      starts.push(place);
    }
    place += letter.length;
  }

  const parts: string[] = [];
  let end = 0;
  for (let at = folded.indexOf(wanted); at >= 0; at = folded.indexOf(wanted, at + wanted.length)) {
    const start = starts[at] ?? end;
    parts.push(text.slice(end, start));
    end = starts[at + wanted.length] ?? text.length;
    parts.push(text.slice(start, end));
  }
  return [...parts, text.slice(end)];
}
