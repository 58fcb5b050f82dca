export const MEMBERSHIP_SCREEN = {
  BECOME_A_MEMBER: 'Become a member of Orvane!',
  MEMBER_BENEFIT_INFO: 'A loyalty programme with special discounts and unique privileges',
  SCREEN_TITLE: 'Welcome to Orvane',
  EARN_POINTS_TITLE: 'Earn points with every booking!',
  READ_MORE_IN_HELP: 'Read more in help section',
  WHAT_YOU_WILL_GET: 'What you will get',
  JOIN_NOW_FOR: 'Join now for ',
  FREE: ' Free',
  MEMBERSHIP_COST: '₹2000',
  VIEW_MEMBERSHIP: 'View membership',
};
