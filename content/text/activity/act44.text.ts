/**
 * The countdown to an opening, with the remaining time in {p0}.
 */
export const texts = {
  'act44.time': '{p0}后开启',
};
