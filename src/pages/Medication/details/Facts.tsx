import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/ui/lists/Card';
import { theme } from '@/ui/theme';
import { InfoItem } from './InfoItem';

/** Whoever gives a medicine has to see that nobody has written this down. */
export const missing = '–';

interface Props {
  /** What is not known is left out. */
  facts: [title: string, content?: ReactNode][];
  areKey?: boolean;
}

export function Facts({ facts, areKey }: Props) {
  const known = facts.filter(([, content]) => content);
  return known.length ? (
    <Card style={styles.facts}>
      {known.map(([title, content]) => (
        <InfoItem key={title} title={title} content={content} isKey={areKey} />
      ))}
    </Card>
  ) : null;
}

const styles = StyleSheet.create({ facts: { gap: theme.space.sm } });
