import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { OrvaneStatusBarContext } from '@/ui/screen/OrvaneStatusBarContext';
import { StatusBarArea } from '@/ui/screen/StatusBarArea';
import { deviceStatusbarColorOverride } from '../NetworkStatus/deviceStatusbarColorOverride';
import { useLowSignalBannerFlag } from '../NetworkStatus/useLowSignalBannerFlag';

/** The strip under the system's bar: in the colour of a network banner, else as the screen wants it. */
export function OrvaneStatusBar() {
  const { value } = useContext(OrvaneStatusBarContext);
  const override = useSelector(deviceStatusbarColorOverride);
  const showsSignal = useLowSignalBannerFlag();
  return <StatusBarArea config={(showsSignal && override) || value} />;
}
