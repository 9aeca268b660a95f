/*
 * Draws the same numpadRows as Numpad, but with bordered keys of a computed width and colours
 * chosen by a prop instead of the current theme. Presses and real keyboard input meet in the one
 * handler from useNumpadText, as there. The props that only concern looks are taken out first; the
 * rest go to that hook.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Backspace } from '@/forms-charts/icons/Backspace';
import { Icon } from '@/ui/surfaces/Icon';
import { AppText } from '@/ui/text/AppText';
import { theme } from '@/ui/theme/appTheme';
import { deviceUtils } from '@/ui/theme/device';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { ButtonRenderer } from './ButtonRenderer';
import {
  cellMargin,
  deleteStroke,
  numColumns,
  numpadCellAspectRatio,
  numpadRows,
  testIDs,
} from './numpadKeys';
import { useHardwareKeys } from './useHardwareKeys';
import { type NumpadProps, useNumpadText } from './useNumpadText';

/**
 * componentTheme takes its type from these keys, so a theme added here can be passed at once.
 */
const keyColors = {
  [AppSupportedThemes.LIGHT]: { background: '#F5F4FD', border: '#F2F1FD', label: '#655CBA' },
  [AppSupportedThemes.DARK]: { background: '#0A1B3B', border: '#33599C', label: '#85A7EA' },
};

interface NumpadOldProps extends NumpadProps {
  /** Behind the keys. */
  backgroundColor?: string;
  /** What the screen keeps free on each side of the keypad. */
  widthPadding?: number;
  componentTheme?: keyof typeof keyColors;
}

/** The earlier keypad, with a border around each key. */
export function NumpadOld({
  backgroundColor = theme.colors.N[1],
  widthPadding = 0,
  componentTheme = AppSupportedThemes.LIGHT,
  ...props
}: NumpadOldProps) {
  const stringHandler = useNumpadText(props, true);
  const view = useHardwareKeys(stringHandler);
  const { background, border, label } = keyColors[componentTheme];
  // Each key has a margin on both sides, so three columns lose 2 * 3 * 4 = 24. A window 390 wide
  // with a widthPadding of 16 leaves 390 - 32 - 24 = 334, about 111.3 per key. The initialiser
  // runs on the first render only, so the width stays for as long as the keypad is mounted.
  const [width] = useState(
    () => (deviceUtils.width - 2 * widthPadding - 2 * numColumns * cellMargin) / numColumns,
  );
  return (
    <View ref={view} testID={testIDs.NUMPAD} style={{ backgroundColor }}>
      {numpadRows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((item) => (
            <ButtonRenderer
              key={item}
              item={item}
              stringHandler={stringHandler}
              disableDecimal={props.disableDecimal}
              style={[styles.cell, { width, backgroundColor: background, borderColor: border }]}
            >
              {item === deleteStroke ? (
                <Icon icon={Backspace} color={label} />
              ) : (
                <AppText variant="headline1" color={label} testID={testIDs.CELL_TEXT + item}>
                  {item}
                </AppText>
              )}
            </ButtonRenderer>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * No height is set: it follows from the width through the aspect ratio of 2, so a key 111.3 wide
 * is about 55.7 high.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: {
    aspectRatio: numpadCellAspectRatio,
    margin: cellMargin,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: theme.radius.s,
  },
});
