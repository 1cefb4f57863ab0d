/*
 * Builds a wrapper in two steps, first from a way to find the client's id in the props, then from
 * the component that needs the tasks.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { TaskInstance } from '@/domain/taskInstances';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';

/** Hands a component a client's tasks as `recipientTasks`; none while there is no client. */
export const withRecipientTasks =
  <Props extends object>(getRecipientId: (props: Props) => string | undefined) =>
  (Component: ComponentType<Props & { recipientTasks: readonly TaskInstance[] }>) =>
    function WithRecipientTasks(props: Props) {
      const recipientId = getRecipientId(props);
      // Read at each render, so other props can lead to another client's tasks.
      const recipientTasks = useSelector((state: RootState) => getRecipientTasks(state, recipientId));
      // Set after the spread, so it replaces a prop of the same name.
      return <Component {...props} recipientTasks={recipientTasks} />;
    };
