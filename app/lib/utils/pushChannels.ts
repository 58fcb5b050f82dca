/** Android's channels for push notifications. The sound belongs to the second channel. */
export const CLEVERTAP_SETTINGS = {
  groupId: 'Deals and Offers',
  groupName: 'Deals and Offers',
  channelId: ['OFFERS', 'DEALS'],
  channelName: ['OFFERS', 'DEALS'],
  channelDescription: 'Discount And Offers Available from Tarvilo',
  sound: 'tarv_knock.ogg',
} as const;
