import { useAsk } from '@/modules/Questions/useAsk';
import { useEscalationEvents } from './useEscalationEvents';

interface Escalation {
  name: 'NEWS2' | 'SBARD';
  completed: number;
  total: number;
  /** For what is handed in with parts missing; the question begins with how many there are. */
  partial: { title: string; question: string };
  onSubmit(): void;
}

/** For the page that leads through an escalation: what is complete is handed in at once, anything less after a question. */
export function useSubmitOrAsk({ name, completed, total, partial, onSubmit }: Escalation) {
  const ask = useAsk();
  const track = useEscalationEvents(name);
  return () => {
    track(`Submit ${name}`);
    if (completed === total) {
      onSubmit();
      return;
    }
    ask({
      title: partial.title,
      subtitle: `${completed} of ${total} ${partial.question}`,
      confirmText: 'Continue',
      dismissText: 'Cancel',
      isHarmful: true,
      onDismiss: () => track(`Cancel ${name} submission`),
      onConfirm() {
        track(`Confirm ${name} submission`);
        onSubmit();
      },
    });
  };
}
