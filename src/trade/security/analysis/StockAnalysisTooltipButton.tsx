import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useTranslations } from '@/localisation/context';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { useTheme } from '@/ui/theme/useTheme';

import { StockAnalysisInfoModal } from './StockAnalysisInfoModal';

interface StockAnalysisTooltipButtonProps {
  title: string;
  description: string;
  onPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTestID?: string;
  modalTestID?: string;
}

/** An icon with the sheet that it opens. */
export function StockAnalysisTooltipButton({
  title,
  description,
  onPress,
  buttonStyle,
  buttonTestID,
  modalTestID,
}: StockAnalysisTooltipButtonProps) {
  const { spacing } = useTheme();
  const { general } = useTranslations();
  const [isVisible, setVisible] = useState(false);
  const open = () => {
    setVisible(true);
    onPress?.();
  };
  return (
    <>
      <ToolTipButton
        aria-label={`${title}: ${general.learn_more_cta}`}
        icon={Information}
        iconColor="B07"
        testID={buttonTestID}
        style={[{ marginHorizontal: spacing.s1 }, buttonStyle]}
        onPress={open}
      />
      <StockAnalysisInfoModal
        isVisible={isVisible}
        title={title}
        description={description}
        testID={modalTestID}
        onDismiss={() => setVisible(false)}
      />
    </>
  );
}
