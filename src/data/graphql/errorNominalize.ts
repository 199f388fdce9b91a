export interface GraphqlError {
  message: string;
  validation?: Record<string, string[]>;
  /** The field that it stands in place of, from the root down. */
  path?: readonly (string | number)[];
}

/** Folds a list of errors into one record: the last plain message, and each refused field's first message. */
export function errorNominalize(errors: readonly GraphqlError[]): Record<string, string | undefined> {
  return Object.assign(
    {},
    ...errors.map(({ message, validation = {} }) =>
      message === 'validation'
        ? Object.fromEntries(Object.entries(validation).map(([field, messages]) => [field, messages[0]]))
        : { message },
    ),
  );
}
