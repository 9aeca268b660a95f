/*
 * Puts the name of a document above its upload box and names the whole group for screen readers.
 * Just the name, the styles and the test ID are used here; the remaining props go on to
 * `UploadComponent`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { UploadComponent, type UploadComponentProps } from './UploadComponent';

export interface TitledUploadWidgetProps extends UploadComponentProps {
  docName?: string;
  style?: StyleProp<ViewStyle>;
  widgetStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The newer box below the name of its document. */
export function TitledUploadWidget({
  docName,
  style,
  widgetStyle,
  testID,
  ...box
}: TitledUploadWidgetProps) {
  const styles = useStyles();
  return (
    <View
      role="group"
      aria-label={docName}
      aria-disabled={box.disabled}
      testID={testID}
      style={[style, box.disabled && styles.disabled]}
    >
      {Boolean(docName) && (
        <ZUITextView variant="Sub3-Semi" color="B01" style={styles.name}>
          {docName}
        </ZUITextView>
      )}
      <View style={widgetStyle}>
        <UploadComponent {...box} />
      </View>
    </View>
  );
}

/**
 * `pointerEvents` blocks touches in whatever state the box is. `UploadComponent` itself hands
 * `disabled` just to its browse button, so without this an uploaded file could still be opened or
 * deleted.
 */
const useStyles = makeStyles(({ spacing }) => ({
  disabled: { opacity: 0.3, pointerEvents: 'none' },
  name: { marginBottom: spacing.s1 },
}));
