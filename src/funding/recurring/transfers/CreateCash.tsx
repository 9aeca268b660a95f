import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { MAX_PLOVA_NAME_LENGTH } from '@/funding/recurring/instructions/newPlovaPortfolio';
import { useTranslations } from '@/localisation/context';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ TEXT_INPUT_BOX: 'text_input_box', SAVE_CTA: 'save_cta' });

/** The keyboard waits for the sheet to come up. */
const FOCUS_DELAY = 500;

interface CreateCashProps {
  isVisible: boolean;
  onDismiss: () => void;
  onChangeText: (name: string) => void;
  name: string;
  handlePress: () => void;
  error: string;
}

/** Names the cash portfolio that is opened together with its first recurring transfer. */
export function CreateCash({
  isVisible,
  onDismiss,
  onChangeText,
  name,
  handlePress,
  error,
}: CreateCashProps) {
  const { spacing } = useTheme();
  const { general, internal_transfer_screen } = useTranslations();
  const texts = internal_transfer_screen.create_plova_portfolio_section;
  const field = useRef<TextInput>(null);
  useTimeout(() => field.current?.focus(), isVisible ? FOCUS_DELAY : undefined);
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      avoidKeyboard
      title={texts.create_plova_caption}
      onDismiss={onDismiss}
    >
      <ZUITextInput
        ref={field}
        label={texts.portfolio_name_text}
        value={name}
        maxLength={MAX_PLOVA_NAME_LENGTH}
        state={error ? 'error' : 'default'}
        infoMessage={error}
        returnKeyType="done"
        testID={testIds.TEXT_INPUT_BOX}
        onChange={onChangeText}
      />
      <ZUIButton
        uppercase
        disabled={error !== ''}
        containerStyle={{ marginTop: spacing.s4 }}
        testID={testIds.SAVE_CTA}
        onPress={handlePress}
      >
        {general.save_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}
