/** A credit is worth one rupee. */
export const creditRules = {
  /** For a new guest, as the app's first screen promises. */
  signUp: 1500,
  /** For a new guest who enters a friend's code, and for that friend. */
  invitation: 100,
  /** For the friend who invited a new guest, after the guest's first stay. */
  firstStay: 200,
  /** The most credits that can be used for one booking. */
  mostPerBooking: 300,
  /** Days until credits expire. */
  lifetime: 90,
};

/** How many credits a guest with `points` can use for the next booking. */
export const redeemable = (points = 0) => Math.min(points, creditRules.mostPerBooking);
