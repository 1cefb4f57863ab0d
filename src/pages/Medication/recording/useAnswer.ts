import { useFormContext } from 'react-hook-form';
import { useFollowUps } from '@/modules/NoteTaking/useFollowUps';
import { answersOf, type PackValues, type SingleDoseValues } from './doseEvents';

/** To be called before an answer is given; the result afterwards. The note then is that of the new answer. */
export function useAnswer(): () => () => void {
  const { getValues } = useFormContext<SingleDoseValues | PackValues>();
  const follow = useFollowUps('note');
  return () => {
    const before = answersOf(getValues());
    return () => follow(before, answersOf(getValues()));
  };
}
