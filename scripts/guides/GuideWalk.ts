import type { AppPage } from '../../e2e/harness/AppPage';
import type { AppSettings } from '../../e2e/harness/openApp';

export interface GuideCamera {
  app: AppPage;
  /** Takes a picture with a ring round what carries a text. */
  point: (picture: string, text: string) => Promise<void>;
  /** The same, and touches it. */
  tap: (picture: string, text: string) => Promise<void>;
  /** Takes the whole screen as it is. */
  show: (picture: string) => Promise<void>;
}

/**
 * Goes through a feature in the order of its guide. `scripts/guides/NAME.ts` exports it by default, and takes
 * the pictures in the folder NAME: `tap('create/step_11', 'Chấm công')`.
 */
export type GuideWalk = (open: (settings: AppSettings) => Promise<GuideCamera>) => Promise<void>;
