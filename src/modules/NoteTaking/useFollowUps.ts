import { useFormContext } from 'react-hook-form';

type Values = Record<string, unknown>;

interface WithFollowUps extends Values {
  /** Of the answers that were changed since. They go with the form's other values. */
  followUps?: Record<string, Values>;
}

/**
 * What follows an answer, such as its note, belongs to it, and comes back with it. To be called with the answer that the
 * form held and the one that it holds now.
 */
export function useFollowUps(...fields: string[]) {
  const { getValues, setValue } = useFormContext<WithFollowUps>();
  return (before: string, now: string) => {
    if (before === now) return;
    const { followUps = {}, ...values } = getValues();
    const next = followUps[now];
    if (fields.some((field) => values[field]))
      setValue('followUps', {
        ...followUps,
        [before]: Object.fromEntries(fields.map((field) => [field, values[field]])),
      });
    for (const field of fields) setValue(field, next?.[field]);
  };
}
