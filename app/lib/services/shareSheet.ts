import { Share } from 'react-native';
import { platformName } from '@tarvilo/base';
import { type SharedLink } from './shareSheet.types';

/** Opens the phone's share sheet. Closing it again is no failure. */
export async function shareLink({ message, link, title }: SharedLink) {
  const content =
    platformName === 'ios'
      ? { message, url: link, title }
      : { message: `${message} ${link}`, title };
  await Share.share(content, { subject: title });
}
