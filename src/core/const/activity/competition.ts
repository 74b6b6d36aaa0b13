/** The mail that brings the reward of a place. */
export const COMPETITION_MAIL = 890001000;

/** The race of the partners, and the rule that tells how it is ranked and counted. */
export const PARTNER_RACE = { compId: 1, ruleId: 1031 };
