/*
 * Chooses between the heading handed in through the context and the plain one, which also serves
 * when no slot is filled.
 */
import { memo, useContext } from 'react';
import { KitSlotsContext } from './KitSlotsContext';
import { PlainPageHeading, type PlainPageHeadingProps } from './PlainPageHeading';

export interface PageHeadingProps extends PlainPageHeadingProps {
  showActiveVisitInfo?: boolean;
}

/** A page is drawn again with each record, its heading seldom. */
export const PageHeading = memo(function PageHeading({
  showActiveVisitInfo = false,
  ...heading
}: PageHeadingProps) {
  // A changed context value draws the heading again despite `memo`.
  const { VisitPageHeading } = useContext(KitSlotsContext);
  return showActiveVisitInfo && VisitPageHeading ? (
    <VisitPageHeading showLinkToVisitsPage {...heading} />
  ) : (
    <PlainPageHeading {...heading} />
  );
});
