import { buildWeb } from '../../scripts/buildWeb';
import { findChromium } from '../../scripts/findChromium';

/** Browser tests always see the code as it is now. */
export default function buildOnce() {
  if (findChromium()) buildWeb();
}
