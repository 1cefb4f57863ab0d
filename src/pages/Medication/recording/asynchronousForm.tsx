import isEqual from 'fast-deep-equal';
import { useState, type ComponentType } from 'react';
import { useFormContext } from 'react-hook-form';
import { withTimeLimit } from '@/utils/withTimeLimit';

const limitInMs = 10_000;
const pauseInMs = 50;

export interface AsynchronousFormProps {
  /** Resolves once the form holds the value, so that nobody goes on without it. */
  setFieldValue(field: string, value: unknown): Promise<void>;
  /** A value is still on its way. */
  loading: boolean;
}

/** For a screen that leads on as soon as something was chosen. */
export const asynchronousForm = <Props extends object>(
  Screen: ComponentType<Props & AsynchronousFormProps>,
) =>
  function AsynchronousForm(props: Props) {
    const { getValues, setValue } = useFormContext();
    const [loading, setLoading] = useState(false);
    const setFieldValue = async (field: string, value: unknown) => {
      const isHeld = () => isEqual(getValues(field), value);
      if (!isHeld()) setValue(field, value);
      if (isHeld()) return;
      setLoading(true);
      try {
        await withTimeLimit(limitInMs, async (signal) => {
          while (!signal.aborted && !isHeld()) await new Promise((resolve) => setTimeout(resolve, pauseInMs));
        });
      } catch {
        throw new Error('It took too long to change the form value.');
      } finally {
        setLoading(false);
      }
    };
    return <Screen {...props} setFieldValue={setFieldValue} loading={loading} />;
  };
