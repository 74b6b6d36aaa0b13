/** The log counts in lines of 25 pixels, too low for a flag: its list is shown enlarged, and what stands in it isn't. */
export const LOG_ZOOM = 2.6;
export const UNZOOMED = 1 / LOG_ZOOM;
