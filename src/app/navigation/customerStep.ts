// Pages also open and close by themselves: with an answer, or after a success has been shown for a while. What the
// customer did just before tells whose step it is.

/** In milliseconds. A sheet has gone by then, and so has a page that is swiped away. */
const MOMENT = 1000;

let actedAt = -Infinity;

/** The customer presses something, goes back or follows a link from outside. */
export const noteAct = () => {
  actedAt = Date.now();
};
/** What comes next doesn't follow from what they did until now. */
export const forgetAct = () => {
  actedAt = -Infinity;
};
export const isCustomerStep = () => Date.now() - actedAt < MOMENT;
