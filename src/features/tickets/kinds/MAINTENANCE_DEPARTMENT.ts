/** The category of requests that the repair department works on, by its id. */
export const MAINTENANCE_DEPARTMENT = 2;
