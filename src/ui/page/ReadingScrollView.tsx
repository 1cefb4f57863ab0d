import { ScrollView, type ScrollViewProps } from 'react-native';

/** For a page of texts: without a control inside, a keyboard could not scroll it. */
export const ReadingScrollView = (props: ScrollViewProps) => <ScrollView tabIndex={0} {...props} />;
