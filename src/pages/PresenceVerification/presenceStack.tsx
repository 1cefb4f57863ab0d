/*
 * Wraps a set of proof screens in a stack navigator of their own. The params of the outer route
 * are handed to each screen as its initial ones, so the first has them without a navigate call.
 * Navigation goes by the keys of `screens`, and the first key is the screen that opens.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { withProfiler } from '@/services/vendors/withProfiler';
import { theme } from '@/ui/theme';
import type { PresencePageProps } from './usePresenceCheck';

/**
 * Shared by both stacks: it holds the component types, while each mounted Navigator has its own
 * state.
 */
const Stack = createNativeStackNavigator();

/** A proof on several screens. Each knows what it is for; the header is that of the stack around them. */
export function presenceStack(name: string, screens: Record<string, ComponentType<PresencePageProps>>) {
  const PresenceStack = ({ route: { params } }: PresencePageProps) => (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        animation: 'none',
        contentStyle: { backgroundColor: theme.colors.lightestPurple },
      }}
    >
      {Object.entries(screens).map(([screen, component]) => (
        <Stack.Screen
          key={screen}
          name={screen}
          component={component as ComponentType<object>}
          initialParams={params}
        />
      ))}
    </Stack.Navigator>
  );
  return withProfiler(PresenceStack, { name });
}
