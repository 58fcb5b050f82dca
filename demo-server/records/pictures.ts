import { type ApiRequest } from '../http/request';

/** The full address of a picture, because the app loads it from there. */
export function pictureAddress({ address }: ApiRequest, path: string): string {
  return `${address}/pictures/${path}`;
}
