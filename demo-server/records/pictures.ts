import { type ApiRequest } from '../http/request';

/** The full address of a picture, because the app adds no host to it. */
export function pictureAddress({ address }: ApiRequest, path: string): string {
  return `${address}/pictures/${path}`;
}
