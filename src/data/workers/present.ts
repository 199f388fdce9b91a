import { ExpectedFailure } from '@/platform/ExpectedFailure';

/** An answer without the record that was asked for is a failure, even if nobody says why. */
export function present<Value>(value: Value): NonNullable<Value> {
  if (value == null) throw new ExpectedFailure('An answer without its record');
  return value;
}
