import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import type { ModalLayerProps } from './ModalLayer.types';
import { useOpenLayer } from './openLayers';

/** A layer above everything else. What lies below it can be neither touched nor read out. */
export function ModalLayer({ label, onRequestClose, children }: ModalLayerProps) {
  useOpenLayer();
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      accessibilityLabel={label}
      onRequestClose={onRequestClose}
    >
      {/* A modal is a root of its own on Android. */}
      <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
