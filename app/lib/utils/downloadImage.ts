import { ImageConst } from '../images/imageConst';
import { downloadFile } from '../services/fileDownload';

/**
 * Downloads a picture and returns the local copy. If the server does not send the picture, returns
 * the app's placeholder.
 */
export async function downloadImage(address?: string) {
  if (!address) return undefined;
  try {
    const { status, uri } = await downloadFile(address, address.replace(/.*\//, ''));
    if (status === 200) return { uriImage: uri, isStatic: false };
    console.error(`The picture ${address} could not be downloaded: ${status}`);
    return { uriImage: ImageConst.hotelImagePlaceholder(), isStatic: true };
  } catch (error) {
    console.error(`The picture ${address} could not be downloaded`, error);
    return undefined;
  }
}
