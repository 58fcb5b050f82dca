import { Children, type PropsWithChildren } from 'react';
import { PartBoundary } from '#/core/components';
import { selectPdpData } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

/** Sections of the page. What the server says of one of them cannot take the others away. */
export function SectionBoundaries({ children }: PropsWithChildren) {
  const { data } = useAppSelector(selectPdpData);
  return Children.map(children, (section) => <PartBoundary of={data}>{section}</PartBoundary>);
}
