/*
 * Wraps a card's content in a padded frame and, when a press handler is given, puts an expand
 * button above it at the right. The button is an icon without text, so its label comes from the
 * translations.
 */
import { StyleSheet, View } from 'react-native';

import { ArrowsExpand } from '@/forms-charts/icons/ArrowsExpand';
import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { spacing } from '@/ui/theme/appTheme';
import type { PopupDataContainerProps } from '@/wealth/information/popup/shared/PopupDataContainer';
import { containerTestIds as testIds } from '@/wealth/information/popup/shared/testIds';

/** The frame of one card of the older pop-up. */
export function PopupDataContainer({ onPress, children }: PopupDataContainerProps) {
  const { general } = useTranslations();
  // Without onPress the whole button row is left out, and the content moves up. The handler is
  // called through an arrow function so that the press event doesn't reach it as an argument.
  return (
    <View testID={testIds.CONTAINER} style={styles.frame}>
      {onPress && (
        <View testID={testIds.TITLE_ROW} style={styles.row}>
          <AnimatedRipple
            role="button"
            aria-label={general.view_more_cta}
            borderless
            centreRipple
            hitSlop={10}
            variant="dark"
            testID={testIds.EXPAND_BUTTON}
            onPress={() => onPress()}
          >
            <ZUIIcon source={ArrowsExpand} size={16} color="B07" testID={testIds.EXPAND_ICON} />
          </AnimatedRipple>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: spacing.xxs },
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: spacing.xxs },
});
