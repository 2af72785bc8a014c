interface Terms {
  skillResetPara_a: number;
  skillResetPara_b: number;
  skillResetPara_c: number;
  skillResetExchange: number;
}

/** Gems for a reset that keeps so many skills. */
export const resetPrice = (locks: number, terms: Terms): number => {
  const { skillResetPara_a: a, skillResetPara_b: b, skillResetPara_c: c, skillResetExchange } = terms;
  return skillResetExchange * (a * locks ** 2 + b * locks + c);
};
