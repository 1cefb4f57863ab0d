import { useEffect, useState, useSyncExternalStore } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { KeyboardSpace } from '@/ui/screen/KeyboardSpace';
import { popupStack, type ShownPopup } from './popupStack';

const patienceInMs = 1000;

/**
 * An iPhone opens no modal while something of its own is open, such as the choice of a map app, and says nothing of it:
 * without another try neither this popup nor any later one would ever show.
 */
function usePresentation() {
  const [attempt, setAttempt] = useState(0);
  const [isPresented, setIsPresented] = useState(false);
  useEffect(() => {
    if (isPresented || Platform.OS !== 'ios') return undefined;
    const timer = setTimeout(() => setAttempt(attempt + 1), patienceInMs * 2 ** attempt);
    return () => clearTimeout(timer);
  }, [isPresented, attempt]);
  return { key: attempt, onShow: () => setIsPresented(true) };
}

/**
 * Draws every popup in one platform modal: iOS presents one at a time, and a second one may never appear. For the same
 * reason the modal itself is not animated; a popup raised while another fades out would be lost. Mounted once, inside
 * the app's providers.
 */
export function PopupLayer({ isHidden = false, isLocked = false }) {
  const open = useSyncExternalStore(popupStack.subscribe, popupStack.get, popupStack.get);
  const popups = open.filter(({ isForAnybody }) => isForAnybody || !isLocked);
  const top = popups.at(-1);
  return top ? <OpenPopups popups={popups} top={top} isHidden={isHidden} /> : null;
}

interface Props {
  popups: readonly ShownPopup[];
  top: ShownPopup;
  isHidden: boolean;
}

function OpenPopups({ popups, top, isHidden }: Props) {
  const { key, onShow } = usePresentation();
  return (
    <Modal
      key={key}
      onShow={onShow}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      supportedOrientations={['portrait', 'landscape']}
      aria-label={top.title}
      onRequestClose={top.onRequestClose}
    >
      <KeyboardSpace style={styles.fill}>
        {popups.map(({ id, card }) => (
          <View
            key={id}
            onAccessibilityEscape={top.onRequestClose}
            style={id === top.id && !isHidden ? styles.fill : styles.covered}
          >
            {card}
          </View>
        ))}
      </KeyboardSpace>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { display: 'none' },
});
