interface PriceParameters {
  skillResetPara_a: number;
  skillResetPara_b: number;
  skillResetPara_c: number;
  skillResetExchange: number;
}

/** Price of a reset in gems, by the number of locked skills. */
export const resetPrice = (locks: number, parameters: PriceParameters): number => {
  const { skillResetPara_a: a, skillResetPara_b: b, skillResetPara_c: c, skillResetExchange } = parameters;
  return skillResetExchange * (a * locks ** 2 + b * locks + c);
};
