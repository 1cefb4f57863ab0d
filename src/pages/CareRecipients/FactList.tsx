import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { AddressText } from '@/ui/buttons/AddressText';
import { PhoneNumberText } from '@/ui/buttons/PhoneNumberText';
import { ReadingText } from '@/ui/text/ReadingText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import type { Fact } from './clientFacts';

/** As the agency's own country dials it. */
export const PhoneNumber = ({ number }: { number: string }) => (
  <PhoneNumberText number={number} region={useSelector(getCurrentUserAgencyCountry)} />
);

/** Each begins with a line, the first one's is cut off: so any of them may draw nothing. */
export const FactList = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    <View style={styles.list}>{children}</View>
  </View>
);

interface LabelledFactProps {
  label?: string;
  /** Nothing in it can be pressed: label and value are read as one. */
  isPlain?: boolean;
  hasLine?: boolean;
  children: ReactNode;
}

export const LabelledFact = ({ label, isPlain = false, hasLine = true, children }: LabelledFactProps) => (
  <View accessible={isPlain} style={[styles.fact, hasLine && styles.line]}>
    {label ? (
      <ThemedText regular fontSize="medium" color="darkGray">
        {label}
      </ThemedText>
    ) : null}
    {children}
  </View>
);

function Value({ text, kind, coordinates }: Fact) {
  if (kind === 'phone') return <PhoneNumber number={text} />;
  if (kind === 'address') return <AddressText address={text} coordinates={coordinates} />;
  return <ReadingText>{text}</ReadingText>;
}

export const Facts = ({ facts, hasLine }: { facts: readonly Fact[]; hasLine?: boolean }) =>
  facts.map((fact, index) => (
    <LabelledFact key={index} label={fact.label} isPlain={!fact.kind} hasLine={hasLine}>
      <Value {...fact} />
    </LabelledFact>
  ));

const lineWidth = theme.borderWidths.default;

const space = 10;

const styles = StyleSheet.create({
  // The first and the last one need no room of their own.
  frame: { overflow: 'hidden', marginVertical: -space },
  list: { marginTop: -lineWidth },
  fact: { paddingVertical: space },
  line: { borderColor: theme.colors.lightPurple, borderTopWidth: lineWidth },
});
