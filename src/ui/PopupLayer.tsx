import { useSyncExternalStore } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { KeyboardSpace } from './KeyboardSpace';
import { popupStack } from './popupStack';

/**
 * Draws every popup in one platform modal: iOS presents one at a time, and a second one may never appear. For the same
 * reason the modal itself is not animated; a popup raised while another fades out would be lost. Mounted once, inside
 * the app's providers.
 */
export function PopupLayer() {
  const popups = useSyncExternalStore(popupStack.subscribe, popupStack.get, popupStack.get);
  const top = popups.at(-1);
  if (!top) return null;
  return (
    <Modal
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
            style={id === top.id ? styles.fill : styles.covered}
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
