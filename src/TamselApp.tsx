import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { AppWithProvider } from './App';
import { getConfigCatClient } from './services/featureFlags';
import { loadFonts } from './ui/loadFonts';

async function prepare() {
  await loadFonts().catch((error) => console.warn('Failed to load fonts', error));
  try {
    getConfigCatClient();
  } catch (error) {
    console.warn(error);
  }
}

interface Props {
  /** The platform started the script without a user interface. */
  isHeadless?: boolean;
}

/** What the platform starts: nothing shows until the fonts are there, or have failed. */
export function TamselApp({ isHeadless = false }: Props) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void prepare().then(() => {
      setIsReady(true);
      setTimeout(() => SplashScreen.hideAsync().catch(console.warn), 300);
    });
  }, []);
  return isReady && !isHeadless ? <AppWithProvider /> : null;
}
