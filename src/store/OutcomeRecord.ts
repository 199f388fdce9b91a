/** How a request ended. Each ending is a new record, so that a screen sees a second one like the first. */
export type OutcomeRecord = { hasError: false; message?: string } | { hasError: true; message: string };
