import { type PropsWithChildren } from 'react';

export interface PageProps extends PropsWithChildren {
  title: string;
}
