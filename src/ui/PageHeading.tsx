/*
 * Picks the heading of a page: the one supplied through the slots context if visit info is wanted,
 * else the plain one. An empty slot also falls back to the plain heading.
 */
import { useContext } from 'react';
import { KitSlotsContext } from './KitSlotsContext';
import { PlainPageHeading, type PlainPageHeadingProps } from './PlainPageHeading';

export interface PageHeadingProps extends PlainPageHeadingProps {
  showActiveVisitInfo?: boolean;
}

export function PageHeading({ showActiveVisitInfo = false, ...heading }: PageHeadingProps) {
  const { VisitPageHeading } = useContext(KitSlotsContext);
  return showActiveVisitInfo && VisitPageHeading ? (
    <VisitPageHeading showLinkToVisitsPage {...heading} />
  ) : (
    <PlainPageHeading {...heading} />
  );
}
