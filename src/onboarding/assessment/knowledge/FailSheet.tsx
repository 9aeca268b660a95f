import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';

import { CriteriaText } from './CriteriaText';
import { InvestmentKnowledgeTestIds as ids } from './testIds';

export interface SheetButtons {
  primaryButtonText: string;
  primaryButtonAction: () => void;
  secondaryButtonText?: string;
  /** Without it there is no second button. */
  secondaryButtonAction?: () => void;
}

interface FailSheetProps extends SheetButtons, ComponentProps<typeof CriteriaText> {
  isVisible: boolean;
  title: string;
  onDismiss: () => void;
}

/** Says that the answers don't pass, and what the customer can do about it. */
export function FailSheet({
  isVisible,
  title,
  onDismiss,
  primaryButtonText,
  primaryButtonAction,
  secondaryButtonText,
  secondaryButtonAction,
  ...body
}: FailSheetProps) {
  const { spacing } = useTheme();
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={title}
      testID={ids.FORM_BOTTOMSHEET}
      onDismiss={onDismiss}
    >
      <View style={{ gap: spacing.s5 }}>
        <CriteriaText {...body} />
        <ZUIButton
          size="large"
          uppercase
          testID={ids.FORM_PRIMARY_BUTTON}
          onPress={primaryButtonAction}
        >
          {primaryButtonText}
        </ZUIButton>
        {secondaryButtonAction && (
          <ZUITextButton
            upperCase
            containerStyle={{ alignSelf: 'center' }}
            testID={ids.FORM_SECONDARY_BUTTON}
            onPress={secondaryButtonAction}
          >
            {secondaryButtonText}
          </ZUITextButton>
        )}
      </View>
    </ZUIBottomSheetModal>
  );
}
