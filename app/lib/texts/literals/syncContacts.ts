export const SYNC_CONTACTS = {
  TITLE: 'Sync Contacts',
  REFER_AND_EARN: 'Refer and Earn',
  INFO_TEXT: 'Sync your contacts and earn a scratch card.',
};
