import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ArrowRightHeavy } from '@/forms-charts/icons/ArrowRightHeavy';
import { useTranslations } from '@/localisation/context';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { containerTestIds as testIds } from './testIds';

export interface PopupDataContainerProps {
  /** Brings the expand control. */
  onPress?: () => void;
  children?: ReactNode;
}

/** The frame of one card of the pop-up. */
export function PopupDataContainer({ onPress, children }: PopupDataContainerProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <View testID={testIds.CONTAINER} style={styles.frame}>
      {children}
      {onPress && (
        <View testID={testIds.TITLE_ROW} style={styles.row}>
          <ZUITouchableRipple
            role="button"
            aria-label={general.view_more_cta}
            testID={testIds.EXPAND_BUTTON}
            onPress={() => onPress()}
            style={styles.button}
          >
            <ZUITextView variant="Label3-Wide" color="B07" upperCase testID={testIds.EXPAND_ICON}>
              {general.view_more_cta}
            </ZUITextView>
            <ZUIIcon source={ArrowRightHeavy} size={12} color="B07" />
          </ZUITouchableRipple>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  frame: { padding: spacing.s4 },
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: spacing.s2 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s2,
  },
}));
