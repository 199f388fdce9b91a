/** What can go wrong though the app does all right. Any other error is a fault of the code or of a package. */
export class ExpectedFailure extends Error {}
