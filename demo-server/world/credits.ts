/** Credits are worth a rupee each. */
export const creditRules = {
  /** What the app's first screen promises to newcomers. */
  signUp: 1500,
  /** For a newcomer who brings a friend's code, and for that friend. */
  invitation: 100,
  /** For that friend, once the newcomer has stayed somewhere. */
  firstStay: 200,
  /** So many can help to pay one booking. */
  mostPerBooking: 300,
  /** For so many days they can be used. */
  lifetime: 90,
};

/** How many of a guest's credits can help to pay the next booking. */
export const redeemable = (points = 0) => Math.min(points, creditRules.mostPerBooking);
