import { webRoot } from '../../scripts/buildWeb';
import { findChromium } from '../../scripts/findChromium';

/** Browser tests always see the code as it was when they started. */
export default function buildOnce() {
  if (findChromium()) webRoot();
}
