export const OFFER = {
  OFFERS: 'Offers',
  SUBSCRIBE: 'Subscribe',
  NEVER_MISS_A_DEAL: 'Never miss a deal',
  GET_DEALS_RIGHT_IN_YOUR_INBOX: 'Get deals right in your inbox',
  DEAL: 'Deal',
  NO_DEALS: 'There are no deals at the moment.',
  NO_HOTELS: 'No hotel of this deal has a room for your dates.',
};
