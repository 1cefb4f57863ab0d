/*
 * Wraps a component so that developers can switch a coloured outline around it on and off through
 * a context; in production the component comes back unwrapped.
 */
import { useContext, useRef, type ComponentType } from 'react';
import { View } from 'react-native';
import envConfig from '@/services/envConfig';
import { XRayContext } from './XRayContext';

/** While the outline mode is on, a border whose colour changes with every drawing. */
export function withXRay<Props extends object>(Component: ComponentType<Props>): ComponentType<Props> {
  if (envConfig.ENV === 'prod') return Component;

  function Outline(props: Props) {
    const drawings = useRef(0);
    const colour =
      drawings.current === 0 ? 'chartreuse' : drawings.current % 2 === 1 ? 'lightblue' : 'blueviolet';
    // A ref counts without causing a render: chartreuse first, then lightblue and blueviolet by
    // turns.
    drawings.current += 1;
    return (
      <View style={{ borderWidth: 1, borderColor: colour }}>
        <Component {...props} />
      </View>
    );
  }

  return function XRay(props: Props) {
    const { isXRayEnabled } = useContext(XRayContext);
    // The branches differ in component type, so switching mounts the component anew and drops its
    // local state.
    return isXRayEnabled ? <Outline {...props} /> : <Component {...props} />;
  };
}
