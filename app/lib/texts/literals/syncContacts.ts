export const SYNC_CONTACTS = {
  TITLE: 'Sync Contacts',
  REFER_AND_EARN: 'Refer and Earn',
  ONLY_ON_PHONES: 'This works in the phone app: browsers have no address book.',
  INFO_TEXT: 'Sync your contacts and earn a scratch card.',
};
