import { buildWeb } from '../../scripts/buildWeb';

/** Browser tests always see the code as it is now. */
export default function buildOnce() {
  buildWeb();
}
