import { ExpectedFailure } from './ExpectedFailure';

/** Why there is no position: a refused prompt, a fix that is none, or the location service's own number (1 to 5). */
export class LocationFailure extends ExpectedFailure {
  constructor(
    readonly code: 'denied' | 'nowhere' | number,
    message = '',
  ) {
    super(message);
    this.name = 'LocationFailure';
  }
}
