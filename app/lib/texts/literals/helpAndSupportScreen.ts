export const HELP_AND_SUPPORT_SCREEN = {
  FAQS: 'FAQs',
  SCREEN_TITLE: 'Help & support',
  PRIVACY_POLICY: 'Privacy policy',
  DELETE_ACCOUNT: 'Delete your account?',
  CALL_CUSTOMER_CARE: 'Call customer care',
  TERMS_AND_CONDITIONS: 'Terms & conditions',
  CANCELLATION_POLICY: 'Cancellation policy',
};
