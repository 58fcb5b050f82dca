export const MORE_ENTRY_POINT = {
  ICON: '',
  LINK: '',
  TYPE: 'more',
  TEXT: 'Help & support',
};
