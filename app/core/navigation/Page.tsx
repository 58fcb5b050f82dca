import { type PageProps } from './page.types';

/** Needed in browsers only: on phones, screen readers move to a new page by themselves. */
export function Page({ children }: PageProps) {
  return children;
}
