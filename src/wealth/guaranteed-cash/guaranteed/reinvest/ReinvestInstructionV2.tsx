import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { useMaturitySheet } from '@/wealth/guaranteed-cash/guaranteed/maturity/MaturitySheetContext';
import { SelectBox } from '@/wealth/guaranteed-cash/guaranteed/maturity/SelectBox';

import { TenorPills } from './TenorPills';
import { type TenorProps, TenorSelectModal } from './TenorSelectModal';

const testIds = addPackage({ REINVEST_PLACEHOLDER: 'reinvest', RATE_TENURES: 'tenures' });

/** The term that follows the running one, and what the terms earn today. */
export function ReinvestInstructionV2(tenor: TenorProps) {
  const { spacing } = useTheme();
  const { portfolio, idle_funds_maturity_popup } = useTranslations();
  const texts = portfolio.maturity_instruction_section.reinvest_tenures_section;
  const { sheet, openSheet, closeSheet } = useMaturitySheet();
  const { tenureDetails, selectedTenure } = tenor;
  if (Object.keys(tenureDetails).length === 0) return null;
  return (
    <View style={{ gap: spacing.s3 }} testID={testIds.REINVEST_PLACEHOLDER}>
      <SelectBox
        label={texts.next_term_label}
        value={tenureDetails[selectedTenure]?.label}
        placeholder={idle_funds_maturity_popup.rate_and_term_caption}
        onPress={() => openSheet('tenor')}
      />
      <TenorPills tenureDetails={tenureDetails} testID={testIds.RATE_TENURES} />
      <ZUITextView variant="Caption1-Reg" color="B03">
        {texts.note_text}
      </ZUITextView>
      <TenorSelectModal {...tenor} isVisible={sheet === 'tenor'} onDismiss={closeSheet} />
    </View>
  );
}
