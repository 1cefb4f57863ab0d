import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBarConfigs, type StatusBarConfig } from '@/ui/theme';

/** Phones let the app draw under the system bar and ignore a colour set for it, so this strip gives it one. */
export function StatusBarArea({ config = StatusBarConfigs.darkOnWhite }: { config?: StatusBarConfig }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <StatusBar barStyle={config.barStyle} />
      <View style={{ height: top, backgroundColor: config.backgroundColor }} />
    </>
  );
}
