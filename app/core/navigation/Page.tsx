import { type PageProps } from './page.types';

/** Phones take screen readers to a new page by themselves. */
export function Page({ children }: PageProps) {
  return children;
}
