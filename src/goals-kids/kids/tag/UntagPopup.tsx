import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface UntagPopupProps {
  isVisible: boolean;
  isUntagging: boolean;
  onUntag: () => void;
  onDismiss: () => void;
}

export function UntagPopup({ isVisible, isUntagging, onUntag, onDismiss }: UntagPopupProps) {
  const styles = useStyles();
  const texts = useTranslations().kids_portfolio.tag_child_screen.untag_modal;
  return (
    <ChoicePopup
      hasEqualButtons
      showTitleBar
      isVisible={isVisible}
      title={texts.modal_title}
      primaryText={texts.untag_cta}
      showPrimaryBtnLoader={isUntagging}
      buttonContainerStyle={!isUntagging && styles.untag}
      onPrimaryPress={onUntag}
      secondaryText={texts.back_cta}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <ZUITextView color="B03">{texts.modal_body}</ZUITextView>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  untag: { borderColor: colors.R02, backgroundColor: colors.R02 },
}));
