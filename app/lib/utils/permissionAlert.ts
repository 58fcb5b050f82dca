import { Permission, showAlert } from '@tarvilo/base';
import { Linking } from 'react-native';
import { appConstants } from '../texts/appConstants';
import { PERMISSION } from '../texts/literals/permission';

type PlatformPermission = (typeof Permission)[keyof typeof Permission];

const contacts = { name: PERMISSION.CONTACTS.NAME, text: PERMISSION.CONTACTS.DESCRIPTION };
const location = {
  name: PERMISSION.LOCATION.NAME,
  text: PERMISSION.LOCATION.DESCRIPTION(appConstants.tarvilo),
};

const explained = new Map([
  [Permission.READ_CONTACTS, contacts],
  [Permission.FINE_LOCATION, location],
  [Permission.COARSE_LOCATION, location],
]);

/** Explains why the app needs a permission that was refused, and offers to open the settings. */
export function showPermissionAlert(permission: PlatformPermission) {
  const { name, text } = explained.get(permission) ?? { name: '', text: '' };
  showAlert(PERMISSION.PERMISSION_DENIED(name), text, [
    { text: PERMISSION.ENABLE_PERMISSION(name), onPress: openSettings },
    { text: PERMISSION.NO_THANKS, style: 'cancel' },
  ]);
}

async function openSettings() {
  try {
    await Linking.openSettings();
  } catch (error) {
    console.warn('The settings could not be opened', error);
  }
}
