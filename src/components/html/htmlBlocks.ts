import { Parser } from 'htmlparser2';

export interface TextRun {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  link?: string;
}

export interface TextBlock {
  runs: TextRun[];
  /** 1 to 6. */
  heading?: number;
  /** The mark of a list's item. */
  bullet?: string;
  /** How many lists it lies in. */
  depth: number;
}

export interface ImageBlock {
  uri: string;
  alt?: string;
  width?: number;
  height?: number;
}

export type HtmlBlock = TextBlock | ImageBlock;

interface Surroundings extends Omit<TextRun, 'text'>, Pick<TextBlock, 'heading' | 'depth'> {
  keepsBreaks?: boolean;
  /** The list's item around it, whose first paragraph takes the mark. */
  item?: { mark?: string };
}

/** An element that is being read. */
interface OpenElement {
  name: string;
  /** What its content takes from it, and from all around it. */
  inside: Surroundings;
  /** How many items it has had so far. */
  items: number;
}

const ownLine = new Set(
  'address article aside blockquote center dd div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr li main nav ol p pre section table tbody thead tr ul'.split(
    ' ',
  ),
);
const unseen = new Set(
  'audio button canvas embed frame frameset head iframe input link math meta noscript object script select style svg template textarea title video'.split(
    ' ',
  ),
);

const webLink = (address?: string) => (address && /^https?:\/\//i.test(address) ? address : undefined);
const picture = (address?: string) =>
  address && /^data:image\/(png|jpe?g|gif|webp);/i.test(address) ? address : webLink(address);
const points = (size?: string) => (size && /^\d+(px)?$/.test(size) ? parseInt(size, 10) : undefined);

/** The paragraphs and pictures of a rich text, in order. Anything that could run or load a page is left out. */
export function htmlBlocks(html: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let paragraph: TextBlock | null = null;

  const endParagraph = () => {
    const last = paragraph?.runs.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (paragraph?.runs.some(({ text }) => text.trim())) blocks.push(paragraph);
    paragraph = null;
  };

  const addText = (raw: string, { heading, item, depth, keepsBreaks, ...look }: Surroundings) => {
    const text = keepsBreaks ? raw : raw.replace(/[ \t\r\n\f]+/g, ' ');
    const before = paragraph?.runs.at(-1)?.text ?? '\n';
    const shown = /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
    if (!shown) return;
    if (!paragraph) {
      paragraph = { runs: [], heading, bullet: item?.mark, depth };
      if (item) item.mark = undefined;
    }
    paragraph.runs.push({ text: shown, ...look });
  };

  // Read as it comes, not as a tree: a text may be nested deeper than functions can call each other.
  const open: OpenElement[] = [{ name: '', inside: { depth: 0 }, items: 0 }];
  const isInElement = () => open.length > 1;
  let unseenAround = 0;
  let text = '';

  const endText = () => {
    if (text) addText(text, open.at(-1)!.inside);
    text = '';
  };

  const parser = new Parser({
    ontext(part) {
      if (!unseenAround) text += part;
    },

    onopentag(name, attribs) {
      if (unseenAround || unseen.has(name)) {
        unseenAround += 1;
        return;
      }
      endText();
      const parent = open.at(-1)!;
      if (name === 'br' && paragraph) addText('\n', { ...parent.inside, keepsBreaks: true });
      const uri = name === 'img' && picture(attribs.src);
      if (uri) {
        endParagraph();
        blocks.push({ uri, alt: attribs.alt, width: points(attribs.width), height: points(attribs.height) });
      }
      if (ownLine.has(name)) endParagraph();

      const inside = { ...parent.inside, ...lookOf(name, attribs) };
      if (name === 'ul' || name === 'ol') inside.depth += 1;
      if (name === 'li' && isInElement()) {
        parent.items += 1;
        inside.item = { mark: parent.name === 'ol' ? `${parent.items}.` : '•' };
      }
      open.push({ name, inside, items: 0 });
    },

    onclosetag(name) {
      if (unseenAround) {
        unseenAround -= 1;
        return;
      }
      endText();
      open.pop();
      if ((name === 'td' || name === 'th') && isInElement()) addText(' ', open.at(-1)!.inside);
      if (ownLine.has(name)) endParagraph();
    },
  });
  parser.end(html);
  endText();
  endParagraph();
  return blocks;
}

function lookOf(name: string, attribs: Record<string, string>): Partial<Surroundings> {
  if (/^h[1-6]$/.test(name)) return { heading: Number(name[1]), isBold: true };
  if (name === 'b' || name === 'strong' || name === 'th') return { isBold: true };
  if (name === 'i' || name === 'em') return { isItalic: true };
  if (name === 'u' || name === 'ins') return { isUnderlined: true };
  if (name === 's' || name === 'del' || name === 'strike') return { isStruck: true };
  if (name === 'pre') return { keepsBreaks: true };
  return name === 'a' ? { link: webLink(attribs.href) } : {};
}
