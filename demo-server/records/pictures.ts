import { type ApiRequest } from '../http/request';

/** The address of a drawing, complete, since it is the app that loads it. */
export function pictureAddress({ address }: ApiRequest, path: string): string {
  return `${address}/pictures/${path}`;
}
