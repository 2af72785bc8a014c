/** A row of the rule table. */
export const DUEL_RULES = 13;
