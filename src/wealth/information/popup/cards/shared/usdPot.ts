import Big from 'big.js';

export const START_POSITION = 2;
export const LAST_POSITION = 12;
/** What a savings account pays, in percent a year. */
export const BANK_RATE = 0.05;

const END_AMOUNTS: Partial<Record<number, number>> = {
  0: 10_000,
  1: 15_000,
  11: 150_000,
  12: 200_000,
};

/** The US dollars that a position of the slider stands for. */
export const getActualValue = (position: number) => END_AMOUNTS[position] ?? position * 10_000;

/** An amount after one year at a rate in percent. */
export const getInvestmentReturn = (amount: number, rate: number) =>
  new Big(amount).times(rate).div(100).plus(amount).toNumber();
