import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { Interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';
import { useAppSelector } from '@/store/hooks';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface UsdInfoProps {
  isWealthTransfer: boolean;
  onConvert: () => void;
  strings: Translations['at']['fund_withdrawal_screen'];
}

/** What happens to US dollars on their way, and the way to convert them before. */
export function UsdInfo({ isWealthTransfer, onConvert, strings }: UsdInfoProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const url = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_BANK_WITHDRAWAL_CHARGES),
  );
  const openCharges = () => navigate(Routes.FAQ, { url });
  return (
    <View testID={testIds.USD_INFO} style={styles.box}>
      <ZUITextView variant="Sub3-Semi">
        {isWealthTransfer
          ? strings.usd_currency_transfer_info_caption
          : strings.usd_currency_info_caption}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg">
        {isWealthTransfer ? (
          strings.usd_currency_transfer_info_text
        ) : (
          <Interpolate
            str={strings.usd_currency_info_text}
            components={{
              Link: (
                <ZUITextView
                  role="link"
                  variant="Caption1-Semi"
                  color="B07"
                  suppressHighlighting
                  onPress={openCharges}
                />
              ),
            }}
          />
        )}
      </ZUITextView>
      <ZUITextButton
        upperCase
        icon={ArrowRight}
        iconAlignment="right"
        containerStyle={styles.button}
        testID={testIds.CONVERT_CURRECY_CHIP}
        onPress={onConvert}
      >
        {strings.convert_currency_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.s1,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  button: { alignSelf: 'flex-start', minHeight: 32 },
}));
