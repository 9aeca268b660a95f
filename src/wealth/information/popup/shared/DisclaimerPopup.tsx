import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A quiet button that opens the fine print, which may hold `<bold>` pieces. */
export function DisclaimerPopup({ disclaimerText }: { disclaimerText: string }) {
  const styles = useStyles();
  const title = useTranslations().portfolio_data_screen.fd_details.disclaimer;
  const [isOpen, open, close] = useBooleanState();
  return (
    <>
      <ZUITextButton
        textVariant="Caption1-Reg"
        labelStyle={styles.label}
        style={styles.button}
        onPress={open}
      >
        {title}
      </ZUITextButton>
      <ZUIBottomSheetModal isVisible={isOpen} title={title} onDismiss={close}>
        <ZUITextView variant="Body2-Reg">
          <Interpolate
            str={disclaimerText}
            components={{ bold: <ZUITextView variant="Body-Bolder-Sm" /> }}
          />
        </ZUITextView>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  button: { alignSelf: 'center' },
  label: { color: colors.B03, textDecorationLine: 'underline' },
}));
