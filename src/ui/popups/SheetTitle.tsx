import { createContext, useContext, type Ref } from 'react';
import type { Text } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import type { ThemedTextProps } from '@/ui/text/ThemedText';

export const SheetTitleContext = createContext<Ref<Text> | undefined>(undefined);

/** Says what a sheet is about: a screen reader begins here. */
export const SheetTitle = (props: ThemedTextProps) => (
  <Heading ref={useContext(SheetTitleContext)} accessible {...props} />
);
