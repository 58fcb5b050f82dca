export const RATING_REVIEW_SCREEN = {
  BOOK_STAY: 'Book your next stay',
  NAME_SAULUTATION: (firstName: string) => `Hey ${firstName} `,
  NO_STAY: 'We cannot tell which stay this link is for',
  RECENT_STAY: 'How was your recent stay in ',
  MY_STAY: 'My stay was ',
  RATE_STAY: 'Rate your stay',
  SEE_TRIPS: 'See my trips',
  SHARE_EXPERIENCE: 'Share your experience (optional)',
  SUBMIT: 'Submit',
};
