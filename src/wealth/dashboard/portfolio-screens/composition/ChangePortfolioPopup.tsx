import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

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
  const styles = useStyles();
  const [chosen, setChosen] = useState(currentType);
  const other = chosen === currentType ? undefined : findReitOption(chosen);
  return (
    <View style={styles.body}>
      <View role="radiogroup" aria-label={texts.compositionOption} style={styles.options}>
        {REIT_OPTIONS.map(({ type, name, explanation }) => (
          <AnimatedRipple
            key={type}
            role="radio"
            aria-label={`${texts[name]}. ${texts[explanation]}`}
            aria-checked={type === chosen}
            throttleTime={0}
            onPress={() => setChosen(type)}
            style={[styles.option, type === chosen && styles.chosen]}
          >
            <ZUIRadioButton value={type} status={type === chosen ? 'checked' : 'unchecked'} />
            <View style={styles.texts}>
              <ZUITextView variant="Sub2-Semi">{texts[name]}</ZUITextView>
              <ZUITextView variant="Body2-Reg" color="B03">
                {texts[explanation]}
              </ZUITextView>
            </View>
          </AnimatedRipple>
        ))}
      </View>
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

const useStyles = makeStyles(({ card, colors, spacing }) => ({
  body: { gap: spacing.s4 },
  options: { gap: spacing.s3 },
  option: {
    ...card,
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  chosen: { borderColor: colors.B07 },
  texts: { flex: 1, gap: spacing.s1 },
}));
