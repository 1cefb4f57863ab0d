import { useSyncExternalStore } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { popupStack } from './popupStack';

/** One modal for each popup: in the browser it is the modal that keeps the focus and gives it back. */
export function PopupLayer({ isHidden = false, isLocked = false }) {
  const open = useSyncExternalStore(popupStack.subscribe, popupStack.get, popupStack.get);
  const popups = open.filter(({ isForAnybody }) => isForAnybody || !isLocked);
  return popups.map(({ id, title, card, onRequestClose }, index) => {
    const isCovered = isHidden || index < popups.length - 1;
    return (
      <Modal key={id} transparent aria-label={title} aria-hidden={isCovered} onRequestClose={onRequestClose}>
        <View style={isCovered ? styles.covered : styles.fill}>{card}</View>
      </Modal>
    );
  });
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { display: 'none' },
});
