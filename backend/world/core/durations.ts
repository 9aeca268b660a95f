const second = 1000;
const minute = 60 * second;

/** How long things take, in milliseconds: long enough to be seen, short enough for a demo. */
export const durations = {
  code: {
    valid: 5 * minute,
    /** Until the next one may be sent. */
    next: 30 * second,
    /** After too many sends, or too many wrong tries at one code. */
    block: minute,
    /** After too many wrong tries within this time. */
    longBlock: 24 * 60 * minute,
    /** In which sends are counted. */
    window: 10 * minute,
  },
  token: {
    /** From the password to the second factor. */
    login: 15 * minute,
    /** From the sign-up to the verified address. */
    email: 24 * 60 * minute,
    /** From the mail to the new password. */
    password: 60 * minute,
    /** From the identity check to the change that it allows. */
    identity: 5 * minute,
    /** From the challenge to the enrolled device. */
    device: 5 * minute,
    confirmedDevice: 5 * minute,
  },
  /** For which a request that comes again gets its answer. The app forgets it a day after its last try. */
  answer: 7 * 24 * 60 * minute,
  /** For which it is known what an app has said at its start. */
  visitor: 30 * 24 * 60 * minute,
  /** For which wrong passwords count, and a solved captcha is known. */
  loginAttempts: 24 * 60 * minute,
  /** For which the code of a login proves enough to enrol the phone. */
  freshLogin: 10 * minute,
  /** By how much a phone's clock may be ahead of ours when it signs. */
  clockAhead: 5 * minute,
  /** From the transfer to its arrival. */
  deposit: { payNow: 10 * second, bank: 30 * second, abroad: minute, srs: 30 * second },
  /** Until the money of a withdrawal or transfer is on its way and can't be called back. */
  withdrawal: 30 * second,
  transfer: 20 * second,
  quickTransfer: second,
  /** From each later state to the next. */
  transferState: 10 * second,
  brokerageCash: 10 * second,
  rebalancing: {
    /** From a changed mix to the first trade, and from there to the last. */
    step: 30 * second,
    /** For which the customer is told that it is done. */
    told: 24 * 60 * minute,
  },
  lockIn: {
    /** From the first deposit to the rate. */
    rate: 30 * second,
    /** For the customer to accept it. */
    open: 7 * 24 * 60 * minute,
  },
  order: { fill: 3 * second, cancel: 2 * second },
  conversionQuote: minute,
  collection: 5 * second,
  summaryState: 20 * second,
  accreditation: 30 * second,
  /** Until a promotion code is checked, and from there to its reward. */
  promoState: 30 * second,
};

/** Working days from the request to close an account until that happens, as the app says it. */
export const CLOSING_DAYS = 5;
