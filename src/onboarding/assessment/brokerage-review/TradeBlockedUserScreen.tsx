import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { useTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

/** For a customer whose brokerage account is blocked. */
export function TradeBlockedUserScreen() {
  const styles = useStyles();
  const texts = useTranslations().trade_blocked_user_screen;
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <AnimatedBarWrapper product={null} showBackButton={false} contentContainerStyle={styles.page}>
        <View style={styles.notice}>
          <ZUIIcon source={WarningCircle} size={48} color="G04" />
          <ZUITextView
            role="heading"
            variant="ML-Wide"
            color="B01"
            upperCase
            style={styles.centred}
          >
            {texts.title_text}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B03" style={styles.centred}>
            {texts.description_text}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" color="G04" selectable>
            {texts.number_text}
          </ZUITextView>
        </View>
      </AnimatedBarWrapper>
      <ActionBar>
        <ZUIButton
          size="medium"
          uppercase
          containerStyle={styles.fill}
          onPress={() => navigation.goBack()}
        >
          {texts.go_to_wealth_cta}
        </ZUIButton>
      </ActionBar>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.G01 },
  fill: { flex: 1 },
  page: { flexGrow: 1 },
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s10,
  },
  centred: { textAlign: 'center' },
}));
