import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { TermsAndConditions } from './TermsAndConditions';

const testIds = addPackage({
  LOGIN_CTA: 'login_cta',
  HAVE_ACCOUNT: 'have_account',
  NEED_HELP: 'need_help',
});

interface BottomSectionProps {
  onLoginClick: () => void;
  onNeedHelpClick: () => void;
  /** Both are called besides opening the page. */
  onTermsClick: () => void;
  onPrivacyClick: () => void;
}

/** For whoever has an account, and for whoever has a question. */
export function BottomSection({
  onLoginClick,
  onNeedHelpClick,
  onTermsClick,
  onPrivacyClick,
}: BottomSectionProps) {
  const { sign_up_screen: texts } = useTranslations();
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <ZUITextView color="B03" testID={testIds.HAVE_ACCOUNT}>
          {texts.have_acc_text}
        </ZUITextView>
        <ZUITextButton testID={testIds.LOGIN_CTA} onPress={onLoginClick}>
          {texts.login_cta}
        </ZUITextButton>
      </View>
      <TermsAndConditions onTermsClick={onTermsClick} onPrivacyClick={onPrivacyClick} />
      <ZUITextButton testID={testIds.NEED_HELP} onPress={onNeedHelpClick}>
        {texts.need_help_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s4, marginTop: spacing.s8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
  },
}));
