import { type FImageProps, type Size } from './types';

/** In browser builds the app's own pictures are records that contain their size. */
export function getKnownSize(source: FImageProps['source']): Size | undefined {
  const { width, height } = Object(source) as Partial<Size>;
  return width && height ? { width, height } : undefined;
}

export function askForSize(address: string): Promise<Size> {
  return new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    picture.onerror = () => reject(new Error(`No size of the picture ${address}`));
    picture.src = address;
  });
}
