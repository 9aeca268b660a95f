import { ScrollView } from 'react-native';

import { StepKeys } from '@/constants/stepKeys';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { ViewPersonalDetailCpf as OlderView } from '@/onboarding/identity/my-info/legacy/ViewPersonalDetailCpf';
import { SignpassBanner } from '@/onboarding/identity/my-info/SignpassBanner';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ViewPersonalDetailCpf } from './ViewPersonalDetailCpf';

/** What the provident fund has told us, to be looked at and passed. */
export function CpfDetails({ navigateToKYCScreen, footer: Footer }: StepProps) {
  const texts = useTranslations().personal_detail_screen;
  const styles = useStyles();
  const { design } = useOnboardingSetting();
  const { send } = useSendStep(navigateToKYCScreen);
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <ZUITextView role="heading" variant="Price3-Reg">
          {texts.cpf_caption}
        </ZUITextView>
        <SignpassBanner />
        {design === 'older' ? <OlderView /> : <ViewPersonalDetailCpf />}
      </ScrollView>
      <Footer onPrimarySubmit={() => send({ currentStep: StepKeys.CPF_INFORMATION })} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
}));
