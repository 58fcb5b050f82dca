export const referralScreen = {
  getDiscountText: (friend: string) => `Your friend ${friend} wants to give you `,
  getDiscountAmountText: (amount: string | number) => `₹ ${amount} discount`,
  getClaimText: (claims: boolean, amount: string | number) =>
    `${claims ? 'Claim ' : ''}₹${amount} discount instantly`,
  SIGN_NOW: 'Sign up now and claim',
  LOGIN_SIGN_IN: 'Login / Sign up',
  CONTINUE: 'Continue',
  SIGN_UP: 'Sign up',
};
