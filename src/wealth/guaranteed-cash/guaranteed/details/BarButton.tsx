import { StyleSheet } from 'react-native';

import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton, type ZUIButtonProps } from '@/ui/press/ZUIButton';

/** The one action that stays below the page. */
export const BarButton = (button: ZUIButtonProps) => (
  <ActionBar>
    <ZUIButton {...button} containerStyle={styles.wide} />
  </ActionBar>
);

const styles = StyleSheet.create({ wide: { flex: 1 } });
