import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState, type ComponentType } from 'react';
import { useStore } from 'react-redux';
import type { ObservationGrouping } from '@/domain/observationGroupings';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { getWellbeingObservations } from '@/state/visit/visitSelectors';
import { defaultNestedScreenOptions, withoutHeader } from '@/ui/header/headerOptions';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each screen names its own route parameters
type Screens = Record<string, ComponentType<any>>;

interface Section {
  /** As performance is traced. */
  name: string;
  grouping: ObservationGrouping;
  screens: Screens;
  /** Screens that hold a stack of their own, with its headers. */
  flows?: Screens;
  /** The route that the section opens on when the visit holds some of its records, and when it holds none. */
  opensOn: { recorded: string; empty: string };
}

const Stack = createNativeStackNavigator();

/** A section of the report, as the report's stack opens it. */
export function sectionStack({ name, grouping, screens, flows = {}, opensOn }: Section) {
  function SectionStack() {
    const { getState } = useStore<RootState>();
    const [initialRouteName] = useState(() =>
      getWellbeingObservations(getState(), grouping).length ? opensOn.recorded : opensOn.empty,
    );
    return (
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={defaultNestedScreenOptions}>
        {Object.entries(screens).map(([route, component]) => (
          <Stack.Screen key={route} name={route} component={component} />
        ))}
        {Object.entries(flows).map(([route, component]) => (
          <Stack.Screen key={route} name={route} component={component} options={withoutHeader} />
        ))}
      </Stack.Navigator>
    );
  }
  return withProfiler(SectionStack, { name });
}
