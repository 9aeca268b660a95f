import { useTranslations } from '@/localisation/context';
import { COMMON_FULL_DATE_FORMAT, format } from '@/localisation/dates';
import { Interpolate } from '@/localisation/interpolate';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface MaturityInstructionPopupProps {
  visible: boolean;
  maturityDate?: string;
  lockedIn: boolean;
  portfolioType: string;
  onDismiss: () => void;
}

/** From when and until when the instruction can be changed. */
export function MaturityInstructionPopup({
  visible,
  maturityDate,
  lockedIn,
  portfolioType,
  onDismiss,
}: MaturityInstructionPopupProps) {
  const styles = useStyles();
  const { portfolio } = useTranslations();
  const texts = portfolio.maturity_instruction_section;
  const times: Partial<Record<string, string>> = portfolio.portfolioMaturityTime;
  return (
    <BottomSheet
      showCloseButton
      top={20}
      right={20}
      visible={visible}
      label={texts.caption}
      style={styles.sheet}
      // It is also called on a lost connection, when another sheet may be the open one.
      onDismiss={() => visible && onDismiss()}
    >
      <ZUITextView role="heading" variant="Price4-Reg">
        {texts.caption}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg">
        <Interpolate
          str={
            lockedIn && maturityDate
              ? texts.after_lock_in_description_text
              : texts.before_lock_in_description_text
          }
          values={{
            date: format(maturityDate, COMMON_FULL_DATE_FORMAT),
            time: times[portfolioType],
          }}
          components={{ highlight: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
    </BottomSheet>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  sheet: {
    gap: spacing.s4,
    padding: spacing.s6,
    paddingBottom: spacing.s10,
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.G01,
  },
}));
