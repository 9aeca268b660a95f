import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import type { ZUIModalProps } from '@/ui/modals/ZUIModal';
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
  secondaryTestID?: string;
  showPrimaryBtnLoader?: boolean;
  /** Milliseconds in which a second press is swallowed; without it, as long as for any button. */
  primaryBtnThrottleTime?: number;
  /** Otherwise the longer label gets the wider button. */
  hasEqualButtons?: boolean;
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
  secondaryTestID = choicePopupTestIDs.SECONDARY_CTA,
  showPrimaryBtnLoader = false,
  primaryBtnThrottleTime,
  hasEqualButtons = false,
  buttonContainerStyle,
  ...sheet
}: ChoiceProps) {
  const styles = useStyles();
  const button = [styles.button, hasEqualButtons && styles.equal];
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
            testID={secondaryTestID}
            containerStyle={[button, styles.secondary]}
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
          containerStyle={[button, buttonContainerStyle]}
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
  equal: { flexBasis: 0 },
  secondary: { marginRight: spacing.s3 },
}));
