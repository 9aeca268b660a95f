import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface AlertPopupProps {
  isVisible: boolean;
  caption: string;
  text: string;
  primaryCtaText: string;
  secondaryCtaText: string;
  primaryCtaAction: () => void;
  /** Also when the sheet is dismissed. */
  secondaryCtaAction: () => void;
  /** The first answer deletes something. */
  isDestructive?: boolean;
  showLoader?: boolean;
  testID?: string;
}

/** A question about alerts, with two answers side by side. */
export function AlertPopup(popup: AlertPopupProps) {
  const styles = useStyles();
  return (
    <ChoicePopup
      hasEqualButtons
      isVisible={popup.isVisible}
      label={popup.caption}
      testID={popup.testID}
      primaryText={popup.primaryCtaText}
      secondaryText={popup.secondaryCtaText}
      showPrimaryBtnLoader={popup.showLoader}
      buttonContainerStyle={popup.isDestructive && styles.destructive}
      onPrimaryPress={popup.primaryCtaAction}
      onSecondaryPress={popup.secondaryCtaAction}
      onDismiss={popup.secondaryCtaAction}
    >
      <ZUITextView role="heading" variant="Price4-Reg">
        {popup.caption}
      </ZUITextView>
      <ZUITextView color="B03" style={styles.text}>
        {popup.text}
      </ZUITextView>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  text: { marginTop: spacing.s3 },
  destructive: { borderColor: colors.R02, backgroundColor: colors.R02 },
}));
