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

/** What the platform starts. What is stored comes back while the fonts load; nothing shows before both are there. */
export function TamselApp({ isHeadless = false }: Props) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void prepare().then(() => {
      setIsReady(true);
      setTimeout(() => SplashScreen.hideAsync().catch(console.warn), 300);
    });
  }, []);
  return isHeadless ? null : <AppWithProvider isPrepared={isReady} />;
}
