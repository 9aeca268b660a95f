import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { PartyFilled } from '@/forms-charts/icons/PartyFilled';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectUserEmailToken } from '@/store/user/selectors';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** Offers a code to whoever has just signed up on this phone, now that there is an account to apply it to. */
export function SignupPromoPrompt() {
  const { navigate } = useAppNavigation();
  const styles = useStyles();
  const { signup_prompt_text } = useTranslations().brand_refresh.redeem_screen;
  const hasSignedUp = Boolean(useAppSelector(selectUserEmailToken));
  if (!hasSignedUp) return null;
  return (
    <View style={styles.row}>
      <ZUITextButton
        size="small"
        upperCase={false}
        icon={PartyFilled}
        onPress={() => navigate(Routes.SIGNUP_REDEEM)}
      >
        {signup_prompt_text}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.G03,
  },
}));
