import { useAnnouncement } from '@/ui/touch/useAnnouncement';
import { ThemedText, type ThemedTextProps } from './ThemedText';

interface Props extends ThemedTextProps {
  children?: string;
}

/** What is wrong with an entry, read out at once. */
export function ErrorText({ children, ...text }: Props) {
  useAnnouncement(children);
  if (!children) return null;
  return (
    <ThemedText role="alert" aria-live="assertive" color="red" {...text}>
      {children}
    </ThemedText>
  );
}

/** For the field that an error is about: it is read again with the field. */
export const describedBy = (id: string, error?: string) =>
  error ? { accessibilityHint: error, 'aria-describedby': id, 'aria-invalid': true } : undefined;
