import { type ComponentType, useState } from 'react';
import { View } from 'react-native';

import type { ZUIModalProps } from '@/ui/modals/ZUIModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** The content of the stories that open a layer over the page. Once closed, it stays so until the story is opened again. */
export function SampleSheet({ Sheet }: { Sheet: ComponentType<ZUIModalProps> }) {
  const styles = useStyles();
  const [isVisible, setVisible] = useState(true);
  const close = () => setVisible(false);
  return (
    <Sheet isVisible={isVisible} title="Bottom Sheet" onDismiss={close}>
      <View style={styles.texts}>
        <TextView variant="S2">Descriptions and contents</TextView>
        <TextView variant="B2">Descriptions and contents</TextView>
      </View>
      <View style={styles.buttons}>
        <ZUIButton
          variant="outlined"
          containerStyle={[styles.button, styles.first]}
          onPress={close}
        >
          Button
        </ZUIButton>
        <ZUIButton containerStyle={styles.button} onPress={close}>
          Button
        </ZUIButton>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  texts: { marginVertical: spacing.s4 },
  buttons: { flexDirection: 'row' },
  button: { flex: 1 },
  first: { marginRight: spacing.s3 },
}));
