/*
 * Lays out the rows of numpadRows as a grid of keys and joins them to the text that is being
 * written. One handler from useNumpadText goes to every ButtonRenderer and to useHardwareKeys, so
 * screen keys and a real keyboard in a browser change the same text. The component keeps no state
 * of its own.
 */
import { View } from 'react-native';

import { Backspace } from '@/forms-charts/icons/Backspace';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { ButtonRenderer } from './ButtonRenderer';
import { deleteStroke, numpadRows, testIDs } from './numpadKeys';
import { useHardwareKeys } from './useHardwareKeys';
import { type NumpadProps, useNumpadText } from './useNumpadText';

/** The keypad for amounts and quantities. It keeps the text that is being written. */
export function Numpad(props: NumpadProps) {
  const styles = useStyles();
  // On a small phone full-sized keys would leave no room for the number and its message.
  const isShort = useFrame().height < 700;
  const stringHandler = useNumpadText(props);
  // In a browser this ref must reach the keypad's outer view: the hook hangs its mousedown
  // listener on it and looks whether an open dialog contains it. On phones it is undefined.
  const view = useHardwareKeys(stringHandler);
  return (
    <View ref={view} testID={testIDs.NUMPAD}>
      {numpadRows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((item) => (
            <ButtonRenderer
              key={item}
              item={item}
              stringHandler={stringHandler}
              disableDecimal={props.disableDecimal}
              style={[styles.cell, isShort && styles.shortCell]}
            >
              {item === deleteStroke ? (
                <ZUIIcon source={Backspace} color="B02" />
              ) : (
                <ZUITextView
                  variant="Hline1-Wide"
                  color="B02"
                  maxFontSizeMultiplier={textScaling.controlLabel}
                  testID={testIDs.CELL_TEXT + item}
                >
                  {item}
                </ZUITextView>
              )}
            </ButtonRenderer>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The cells of a row share its width equally. shortCell stands after cell in the style list, so
 * its height wins: four rows take 176 instead of 224.
 */
const useStyles = makeStyles(() => ({
  row: { flexDirection: 'row' },
  cell: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
  shortCell: { height: 44 },
}));
