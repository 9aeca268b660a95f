import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

const MAX_LENGTH = 30;

interface CreatePlovaPopupProps {
  isVisible: boolean;
  /** The name so far. Without one, a usual name is offered. */
  name?: string;
  onSave: (name: string) => void;
  /** Back to the portfolios that there are. Without it there are none. */
  onGoBack?: () => void;
  onDismiss: () => void;
}

/** Names the cash portfolio that is made with the transfer. */
export function CreatePlovaPopup({ isVisible, onDismiss, ...content }: CreatePlovaPopupProps) {
  const texts = useTranslations().internal_transfer_screen.new_create_plova_portfolio_section;
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      avoidKeyboard
      title={texts.create_plova_caption}
      onDismiss={onDismiss}
    >
      <NameForm {...content} />
    </ZUIBottomSheetModal>
  );
}

function NameForm({
  name: known,
  onSave,
  onGoBack,
}: Omit<CreatePlovaPopupProps, 'isVisible' | 'onDismiss'>) {
  const styles = useStyles();
  const { errors, internal_transfer_screen } = useTranslations();
  const texts = internal_transfer_screen.new_create_plova_portfolio_section;
  const [name, setName] = useState(known ?? texts.default_cash_portfolio_name);
  const given = name.trim();
  const save = () => given && onSave(given);
  return (
    <View style={styles.content}>
      <ZUITextInput
        label={texts.portfolio_name_text}
        value={name}
        maxLength={MAX_LENGTH}
        state={given ? 'default' : 'error'}
        infoMessage={given ? undefined : errors.required_text}
        returnKeyType="done"
        onChange={setName}
        onSubmitEditing={save}
      />
      <ZUIButton uppercase disabled={!given} onPress={save}>
        {known === undefined
          ? texts.create_cta
          : internal_transfer_screen.change_transfer_portfolio_section.submit_cta}
      </ZUIButton>
      {onGoBack && <ZUITextButton onPress={onGoBack}>{texts.go_back_text}</ZUITextButton>}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { gap: spacing.s4 } }));
