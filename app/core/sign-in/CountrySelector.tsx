import { Suspense } from 'react';
import { lazyPart } from '../components/lazyPart';
import { type CountryListProps } from './CountryList';

// With the flags of the world, which few guests need.
const CountryList = lazyPart(() => import('./CountryList'));

export function CountrySelector(props: CountryListProps) {
  return (
    <Suspense>
      <CountryList {...props} />
    </Suspense>
  );
}
