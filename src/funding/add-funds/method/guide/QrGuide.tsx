/*
 * Gives the QR guide a full page inside the safe area, without the navigation bar, as the
 * container has its own cross for leaving.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';

import { QrGuideContainer } from './QrGuideContainer';

export function QrGuide() {
  return (
    <ZUIPageWrapper showNavigationBar={false}>
      <SafeAreaView style={styles.page}>
        <QrGuideContainer />
      </SafeAreaView>
    </ZUIPageWrapper>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
