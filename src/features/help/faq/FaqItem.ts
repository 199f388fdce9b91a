/** A topic, or a question. */
export interface FaqItem {
  name: string;
  /** A topic's questions, or the further questions that a question leads to in place of an answer. */
  questions?: readonly FaqItem[];
  /** The answer, as HTML. */
  detail?: string;
  video?: { url: string };
  images?: readonly { url: string; des: string }[];
  /** Whoever reads the answer is asked to say so, under this code. */
  code?: string;
}
