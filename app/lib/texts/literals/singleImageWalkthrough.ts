export const SINGLE_IMAGE_WALKTHROUGH = {
  SKIP: 'Skip',
  GET_AMOUNT_BY_SIGN_UP: (amount: string | number) => `Get ₹${amount} on Sign up`,
};
