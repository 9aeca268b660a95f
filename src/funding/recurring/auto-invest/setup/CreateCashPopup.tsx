import { useRef } from 'react';
import { type TextInput, View } from 'react-native';

import { MAX_PLOVA_NAME_LENGTH } from '@/funding/recurring/instructions/newPlovaPortfolio';
import { useTranslations } from '@/localisation/context';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

const createCashPopupTestIDs = addPackage({
  TEXT_INPUT_BOX: 'text_input_box',
  SAVE_CTA: 'save_cta',
});

/** The keyboard waits for the sheet to come up. */
const FOCUS_DELAY = 500;

interface CreateCashPopupProps {
  isVisible: boolean;
  onDismiss: () => void;
  onChangeText: (name: string) => void;
  name: string;
  handlePress: () => void;
  error: string;
}

/** Names the cash portfolio that is opened with the first instruction. */
export function CreateCashPopup({
  isVisible,
  onDismiss,
  onChangeText,
  name,
  handlePress,
  error,
}: CreateCashPopupProps) {
  const styles = useStyles();
  const { new_create_plova_portfolio_section: texts, change_transfer_portfolio_section } =
    useTranslations().internal_transfer_screen;
  const field = useRef<TextInput>(null);
  useTimeout(() => field.current?.focus(), isVisible ? FOCUS_DELAY : undefined);
  return (
    <ZelBottomSheetModal
      isVisible={isVisible}
      title={texts.create_plova_caption}
      onDismiss={onDismiss}
    >
      <View style={styles.column}>
        <ZelTextInput
          ref={field}
          label={texts.portfolio_name_text}
          value={name}
          maxLength={MAX_PLOVA_NAME_LENGTH}
          state={error ? 'error' : 'default'}
          infoMessage={error}
          returnKeyType="done"
          testID={createCashPopupTestIDs.TEXT_INPUT_BOX}
          onChange={onChangeText}
        />
        <ZelButton
          size="large"
          disabled={error !== ''}
          testID={createCashPopupTestIDs.SAVE_CTA}
          onPress={handlePress}
        >
          {change_transfer_portfolio_section.submit_cta}
        </ZelButton>
      </View>
    </ZelBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ column: { gap: spacing.s4 } }));
