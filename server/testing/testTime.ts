/** Noon of a Wednesday in the world's zone: far from any reset. */
export const TEST_TIME = Date.UTC(2030, 0, 2, 4);
