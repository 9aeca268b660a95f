import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { ZUIModalProps } from '@/ui/modals/ZUIModal';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { choicePopupTestIDs } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

export interface ChoiceProps extends ZUIModalProps {
  primaryText?: string;
  onPrimaryPress?: () => void;
  primaryTestID?: string;
  /** Without it there is only the primary button. */
  secondaryText?: string;
  onSecondaryPress?: () => void;
  showPrimaryBtnLoader?: boolean;
  /** Milliseconds in which a second press is swallowed; without it, as long as for any button. */
  primaryBtnThrottleTime?: number;
  buttonContainerStyle?: StyleProp<ViewStyle>;
}

/** A question in a sheet with up to two answers side by side. */
export function ChoicePopup({
  children,
  primaryText,
  onPrimaryPress,
  primaryTestID = choicePopupTestIDs.PRIMARY_CTA,
  secondaryText,
  onSecondaryPress,
  showPrimaryBtnLoader = false,
  primaryBtnThrottleTime,
  buttonContainerStyle,
  ...sheet
}: ChoiceProps) {
  const styles = useStyles();
  return (
    <ZUIBottomSheetModal
      showTitleBar={false}
      swipeDirection={sheet.onDismiss ? 'down' : null}
      style={styles.sheet}
      {...sheet}
    >
      {children}
      <View style={styles.buttons}>
        {Boolean(secondaryText) && (
          <ZUIButton
            uppercase
            size="medium"
            variant="outlined"
            testID={choicePopupTestIDs.SECONDARY_CTA}
            containerStyle={[styles.button, styles.secondary]}
            onPress={onSecondaryPress}
          >
            {secondaryText}
          </ZUIButton>
        )}
        <ZUIButton
          uppercase
          size="medium"
          showLoader={showPrimaryBtnLoader}
          throttleTime={primaryBtnThrottleTime}
          testID={primaryTestID}
          containerStyle={[styles.button, buttonContainerStyle]}
          onPress={onPrimaryPress}
        >
          {primaryText}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  sheet: { paddingTop: spacing.s6, paddingHorizontal: spacing.s6 },
  buttons: { flexDirection: 'row', marginTop: spacing.s6 },
  button: { flexGrow: 1, flexShrink: 1 },
  secondary: { marginRight: spacing.s3 },
}));
