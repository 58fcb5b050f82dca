export const USER_BANNER = {
  GUEST_USER: 'Guest User',
  INFO_TEXT: 'Add details for better & personalized booking experience',
  PROFILE_COMPLETION_PERCENT: (percent: string | number) => `${percent}% profile completed`,
  MEMBER_SINCE_DATE: (date?: string) => (date ? `Member since ${date}` : null),
};
