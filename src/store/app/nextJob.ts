let lastJob = 0;

/** A new id for `beginBusy`: the loading overlay stays up until each job that raised it has ended. */
export const nextJob = () => ++lastJob;
