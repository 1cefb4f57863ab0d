import { usePageTitle } from '@/ui/touch/pageFocus';
import { Heading } from './Heading';
import type { ThemedTextProps } from './ThemedText';

/** The heading of a page that has no `PageHeading`. */
export const PageTitle = (props: ThemedTextProps) => <Heading ref={usePageTitle()} accessible {...props} />;
