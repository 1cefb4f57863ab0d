import { useNavigation } from '@react-navigation/native';
import { useAskToDiscard } from '@/modules/NoteTaking/useAskToDiscard';
import { useSubmission } from '@/ui/fields/Form';
import { useOnlyBackButton } from '@/ui/header/OnlyBackButton';

/** In a form that is one page: what only "Submit" keeps is not dropped without a question. */
export function AskBeforeBack({ isNote }: { isNote: boolean }) {
  const navigation = useNavigation();
  const { isChanged, isReadable } = useSubmission();
  const ask = useAskToDiscard(isNote);
  useOnlyBackButton(() => {
    const goBack = () => navigation.goBack();
    if (isReadable && !isChanged()) goBack();
    else ask(goBack);
  });
  return null;
}
