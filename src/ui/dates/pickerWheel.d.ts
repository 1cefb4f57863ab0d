/** The iPhone's own view under the library's picker, which has no types of its own. */
declare module '@react-native-picker/picker/js/RNCPickerNativeComponent' {
  import type { ComponentRef } from 'react';
  import type { HostComponent, NativeSyntheticEvent, TextStyle, ViewProps } from 'react-native';

  const Wheel: HostComponent<
    Omit<ViewProps, 'style'> & {
      items: readonly { value: number; label: string }[];
      selectedIndex: number;
      numberOfLines: number;
      onChange(event: NativeSyntheticEvent<{ newIndex: number }>): void;
      style?: TextStyle;
    }
  >;
  export default Wheel;
  export const Commands: { setNativeSelectedIndex(wheel: ComponentRef<typeof Wheel>, index: number): void };
}
