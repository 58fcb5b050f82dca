import { Children, type PropsWithChildren } from 'react';
import { PartBoundary } from '#/core/components';
import { selectPdpData } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';

/** Wraps each section of the page, so that malformed data breaks only its own section. */
export function SectionBoundaries({ children }: PropsWithChildren) {
  const { data } = useAppSelector(selectPdpData);
  return Children.map(children, (section) => <PartBoundary of={data}>{section}</PartBoundary>);
}
