/*
 * Lets the user pick a REIT option in a bottom sheet and confirm it. The selection is local to the
 * open sheet and reaches the caller only through onChange, when the button is pressed. The button
 * doesn't close the sheet, so hiding it after a choice is up to the caller, through isVisible.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Choices } from '@/ui/controls/Choices';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { findReitOption, REIT_OPTIONS } from './reitOptions';

interface ChoiceProps {
  currentType: string;
  onChange: (type: string) => void;
}

interface ChangePortfolioPopupProps extends ChoiceProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Offers both REIT options, and says what a switch will sell. */
export function ChangePortfolioPopup({ isVisible, onClose, ...choice }: ChangePortfolioPopupProps) {
  const { compositionOption } = useTranslations().portfolio;
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={compositionOption} onDismiss={onClose}>
      <Choice {...choice} />
    </ZUIBottomSheetModal>
  );
}

/** Lives only while the sheet is open, so it always starts at the option in force. */
function Choice({ currentType, onChange }: ChoiceProps) {
  const { portfolio: texts, confirmationPopup } = useTranslations();
  const { spacing } = useTheme();
  // currentType is only the starting value; a new one that arrives while the sheet is open doesn't
  // move the selection.
  const [chosen, setChosen] = useState(currentType);
  // Set only for an option that differs from the one in force. It switches both the text, from the
  // general disclaimer to the consequence of the change, and the button, from confirm to change.
  const other = chosen === currentType ? undefined : findReitOption(chosen);
  // The button reports the selection even if it is still the current type, so onChange must expect
  // a value that changes nothing.
  return (
    <View style={{ gap: spacing.s4 }}>
      <Choices
        label={texts.compositionOption}
        choices={REIT_OPTIONS.map(({ type, name, explanation }) => ({
          value: type,
          label: texts[name],
          subText: texts[explanation],
        }))}
        value={chosen}
        onChange={setChosen}
      />
      <Announced onlyChanges>
        <ZUITextView variant="Body2-Reg" color="B03">
          {other ? confirmationPopup[other.consequence] : texts.changeRiskTimeDisclaimer}
        </ZUITextView>
      </Announced>
      <ZUIButton uppercase onPress={() => onChange(chosen)}>
        {other ? confirmationPopup.change : confirmationPopup.confirm}
      </ZUIButton>
    </View>
  );
}
