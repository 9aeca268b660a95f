/*
 * Polls the crash reporter's records and draws the newest texts as a see-through layer that takes
 * no touches.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { crashReporter } from '@/platform/crashReporter';
import { ZUITextView } from '@/ui/text/ZUITextView';

const SHOWN = 8;
/**
 * The negative start counts from the end: of 20 records it takes the 13th to the 20th, of five all
 * five.
 */
const getLines = () => crashReporter.records.slice(-SHOWN).map(({ text }) => text);

/** The last steps that the app has noted, over every screen. Fingers go through it. */
export function DevLogs() {
  const [lines, setLines] = useState(getLines);
  useEffect(() => {
    // A new record causes no render by itself, so the timer copies the list into state; unmounting
    // stops it.
    const timer = setInterval(() => setLines(getLines()), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View aria-hidden pointerEvents="none" style={styles.area}>
      {lines.map((line, index) => (
        <ZUITextView key={index} variant="Caption1-Reg" numberOfLines={1} style={styles.line}>
          {line}
        </ZUITextView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    bottom: 100,
    left: 0,
    padding: 8,
    backgroundColor: '#060F1ECC',
  },
  line: { color: '#FFFFFF' },
});
