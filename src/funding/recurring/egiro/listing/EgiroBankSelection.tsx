import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { IconContainer } from '@/forms-charts/icons/IconContainer';
import { bankLogo } from '@/funding/recurring/egiro/bankLogo';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { type EgiroPayload, useEgiro } from '@/funding/recurring/egiro/EgiroProvider';
import { getEgiroBanks } from '@/funding/recurring/store/egiroSelectors';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZelButton } from '@/ui/press/ZelButton';
import { Tile } from '@/ui/surfaces/Tile';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface EgiroBankSelectionProps extends Pick<
  EgiroPayload,
  'portfolio' | 'product' | 'entryPoint'
> {
  /** Runs before another screen opens. */
  onLeave?: () => void;
}

/** The banks that can be linked. With something to fund, linking ends at the amount; else at the bank accounts. */
export function EgiroBankSelection({ onLeave, ...payload }: EgiroBankSelectionProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const texts = useTranslations().add_fund_screen_new;
  const { navigate } = useAppNavigation();
  const { setEgiroRoutes } = useEgiro();
  const banks = useAppSelector(getEgiroBanks);
  const { portfolio, product } = payload;
  const isFunding = portfolio !== undefined || product !== undefined;

  const link = (bankCode: string) => {
    logAnalytics(
      isFunding
        ? EGIRO_EVENTS.egiroBankSelection()
        : EGIRO_EVENTS.egiroBankSelectionBankDetailsScreen(),
    );
    setEgiroRoutes({
      successScreen: isFunding ? Routes.ADD_EGIRO_FUND : Routes.NEW_BANK_LIST,
      errorScreen: Routes.MANDATE_ERROR_SCREEN,
      payload,
    });
    onLeave?.();
    navigate(Routes.LINK_BANK_ACCOUNT, { bankCode });
  };
  const learnMore = () => {
    onLeave?.();
    navigate(Routes.EGIRO_EDUCATION, { portfolio });
  };

  return (
    <View style={styles.column}>
      <View style={styles.grid}>
        {banks.map(({ bankCode, bankName, icon }) => (
          <Tile
            key={bankCode}
            spacingType="tight"
            style={[styles.tile, isTextLarge && styles.wide]}
            onPress={() => link(bankCode)}
          >
            <IconContainer icon={bankLogo(icon)} />
            <TextView variant="Label-Regular-Lg" style={styles.name}>
              {bankName}
            </TextView>
          </Tile>
        ))}
      </View>
      <ZelButton variant="tertiary" onPress={learnMore}>
        {texts.learn_more_egiro_cta}
      </ZelButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing.s2 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.s2,
  },
  tile: { width: '49%', flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wide: { width: '100%' },
  name: { flex: 1 },
}));
