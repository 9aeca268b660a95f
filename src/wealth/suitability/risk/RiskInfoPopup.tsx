import { View } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';

import type { RiskLevel } from './fields';

interface RiskInfoPopupProps {
  modalCaption: string;
  fields: readonly RiskLevel[];
  isVisible: boolean;
  onDismiss: () => void;
}

/** What each level of risk means. */
export function RiskInfoPopup({ modalCaption, fields, ...sheet }: RiskInfoPopupProps) {
  return (
    <ZUIBottomSheetModal {...sheet} scrollable title={modalCaption}>
      <View style={{ gap: spacing.s6 }}>
        {fields.map(({ value, caption, percentText, tooltip }) => (
          <View key={value} style={{ gap: spacing.s1 }}>
            <ZUITextView variant="Sub3-Semi">{caption}</ZUITextView>
            {Boolean(percentText) && <ZUITextView variant="Body2-Reg">{percentText}</ZUITextView>}
            <ZUITextView variant="Body2-Reg" color="B03">
              {tooltip}
            </ZUITextView>
          </View>
        ))}
      </View>
    </ZUIBottomSheetModal>
  );
}
