/*
 * Covers the screen with the message that the contract was submitted and is in review. It has no
 * button of its own: the navigation callback goes to `useLeadOn`, which is the only thing here
 * that can take the customer onward.
 */
import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { useTranslations } from '@/localisation/context';
import { StatusIcon } from '@/onboarding/declarations/contracts/StatusIcon';
import { useLeadOn } from '@/onboarding/declarations/contracts/useLeadOn';
import type { StepProps } from '@/onboarding/flow/step';
import { Announced } from '@/ui/feedback/Announced';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { AppText } from '@/ui/text/AppText';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** The older screen between the signed contract and the next step. */
export function SignContractSuccess({
  navigateToKYCScreen,
}: Pick<StepProps, 'navigateToKYCScreen'>) {
  const texts = useTranslations().sign_contract_screen;
  const { colors } = useTheme();
  const styles = useStyles();
  // The hook runs as soon as this component mounts, whatever the modal shows. Mount the component
  // only after signing, as `isSigned &&` does in the contract page, and don't keep it mounted but
  // hidden.
  useLeadOn(navigateToKYCScreen);
  return (
    <FullScreenModal isVisible label={texts.submitted_text}>
      <View style={styles.page}>
        <TradeSuccessDrawing />
        <Announced>
          <AppText centered variant="headline3" color={colors.B01}>
            {texts.submitted_text}
          </AppText>
        </Announced>
        <View style={styles.status}>
          <StatusIcon name="inprogress" />
          <AppText color={colors.B03}>{texts.in_review_text}</AppText>
        </View>
      </View>
    </FullScreenModal>
  );
}

/**
 * `flex: 1` gives the page the full height, without which `justifyContent` would have no spare
 * room to centre the content in.
 */
const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    padding: spacing.s6,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
