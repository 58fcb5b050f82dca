export const RATING_REVIEW_SCREEN = {
  BOOK_STAY: 'Book your next stay',
  NAME_SAULUTATION: (firstName: string) => `Hey ${firstName} `,
  RECENT_STAY: 'How was your recent stay in ',
  MY_STAY: 'My stay was ',
  RATE_STAY: 'Rate your stay',
  SHARE_EXPERIENCE: 'Share your experience (optional)',
  SUBMIT: 'Submit',
};
