import { logError, platformName } from '@tarvilo/base';
import { Share, type ShareContent } from 'react-native';
import { type SharedLink, type SharedText } from './shareSheet.types';

export const shareText = ({ message, title }: SharedText) => share({ message, title });

export const shareLink = ({ message, link, title }: SharedLink) =>
  share(
    platformName === 'ios'
      ? { message, url: link, title }
      : { message: `${message} ${link}`, title },
  );

/** Opens the phone's share sheet. Closing the sheet is not an error. */
async function share(content: ShareContent) {
  try {
    await Share.share(content, { subject: content.title });
  } catch (error) {
    logError('Error sharing', error);
  }
}
