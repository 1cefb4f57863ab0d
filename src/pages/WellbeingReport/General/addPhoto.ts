import type { UseFormReturn } from 'react-hook-form';
import type { GeneralValues } from './GeneralFlow';

/** Adds it to the photos that the form holds at this moment. */
export const addPhoto = (
  { getValues, setValue }: Pick<UseFormReturn<GeneralValues>, 'getValues' | 'setValue'>,
  uri: string,
) => setValue('media', [...(getValues('media') ?? []), { uri, mime_type: 'image/jpeg' }]);
