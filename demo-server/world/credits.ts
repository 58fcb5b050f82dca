/** A credit is worth one rupee. */
export const creditRules = {
  /** A new guest gets these credits, as the app's first screen promises. */
  signUp: 1500,
  /** A new guest who enters a friend's code gets these credits, and so does the friend. */
  invitation: 100,
  /** After a new guest's first stay, the friend who invited them gets these credits. */
  firstStay: 200,
  /** The most credits that can be used for one booking. */
  mostPerBooking: 300,
  /** Days until credits expire. */
  lifetime: 90,
};

/** How many credits a guest with `points` can use for the next booking. */
export const redeemable = (points = 0) => Math.min(points, creditRules.mostPerBooking);
