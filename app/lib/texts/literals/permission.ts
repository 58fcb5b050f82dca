export const PERMISSION = {
  PERMISSION_DENIED: (name: string) => `${name} permission denied!`,
  NO_THANKS: 'No, Thanks',
  ENABLE_PERMISSION: (name: string) => `Enable ${name}`,
  CONTACTS: {
    NAME: 'Contacts',
    DESCRIPTION: 'Please allow contacts access to send invites',
  },
  LOCATION: {
    NAME: 'Location',
    DESCRIPTION: (product: string) =>
      `Allow ${product}s app to access your location from Settings to improve your booking experience.`,
  },
};
