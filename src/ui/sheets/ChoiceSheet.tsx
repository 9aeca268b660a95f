import { View } from 'react-native';

import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import type { ButtonType } from '@/ui/press/buttonColors';
import { ZelButton } from '@/ui/press/ZelButton';
import { choiceSheetTestIDs } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import type { ChoiceProps } from './ChoicePopup';

interface ChoiceSheetProps extends ChoiceProps {
  primaryButtonType?: ButtonType;
}

/** The second generation's question in a sheet, with its answers one under the other. */
export function ChoiceSheet({
  children,
  primaryText,
  onPrimaryPress,
  primaryButtonType = 'primary',
  secondaryText,
  onSecondaryPress,
  showPrimaryBtnLoader = false,
  primaryBtnThrottleTime,
  buttonContainerStyle,
  ...sheet
}: ChoiceSheetProps) {
  const { colors, spacing } = useTheme();
  return (
    <ZelBottomSheetModal
      showTitleBar={false}
      swipeDirection={sheet.onDismiss ? 'down' : null}
      {...sheet}
    >
      {children}
      <View style={{ gap: spacing.s2, marginTop: spacing.s4 }}>
        <ZelButton
          type={primaryButtonType}
          showLoader={showPrimaryBtnLoader}
          throttleTime={primaryBtnThrottleTime}
          testID={choiceSheetTestIDs.PRIMARY_CTA}
          containerStyle={buttonContainerStyle}
          onPress={onPrimaryPress}
        >
          {primaryText}
        </ZelButton>
        {Boolean(secondaryText) && (
          <ZelButton
            type="inverse"
            testID={choiceSheetTestIDs.SECONDARY_CTA}
            // White would outshine the primary button in the dark theme.
            containerStyle={{ backgroundColor: colors.materialSurfaceBright }}
            labelStyle={{ color: colors.materialOnSurface }}
            onPress={onSecondaryPress}
          >
            {secondaryText}
          </ZelButton>
        )}
      </View>
    </ZelBottomSheetModal>
  );
}
