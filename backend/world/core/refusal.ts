/** A rule of the world says no: `throw new Refusal(61003, 'Wait a moment.', { waitTime: 30 })`. */
export class Refusal extends Error {
  constructor(
    /** One of the codes that the app knows; 0 = the message says it all. */
    readonly code: number,
    message: string,
    /** What the app reads beside the message. */
    readonly details?: Record<string, unknown>,
  ) {
    super(message);
  }
}
