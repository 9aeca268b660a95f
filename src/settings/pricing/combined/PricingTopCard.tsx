import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { TIERS_LEARN_MORE_URL } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/info';
import type { OneOvraPricing } from '@/home/store/records';
import { getCurrencySymbol, formatAmountValue } from '@/localisation/amounts';
import { useLocale, useTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { withBlank } from '@/localisation/text';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { NetWorthModal } from './NetWorthModal';
import type { PricingTierStyle } from './PRICING_TIER_STYLES';
import { Moon } from './tierPictures';

const testIDs = addPackage({
  CONTAINER: 'pricing_top_card_container',
  TIER_NAME: 'pricing_top_card_tier_name',
  LAST_UPDATED_TEXT: 'pricing_top_card_last_updated_text',
  NET_WORTH_VALUE: 'pricing_top_card_net_worth_value',
  BENEFIT_TEXT: 'pricing_top_card_benefit_text',
  TOOLTIP: 'pricing_top_card_tooltip',
  NET_WORTH_MODAL_LEARN_MORE: 'pricing_top_card_net_worth_modal',
  LINEAR_GRADIENT: 'pricing_top_card_linear_gradient',
});

const Info = createIcon(regular, phosphor);

type TopCardData = NonNullable<OneOvraPricing['topCardData']>;

interface PricingTopCardProps
  extends TopCardData, Pick<PricingTierStyle, 'bg' | 'linearGradientProps' | 'lineColor'> {
  tierName: string;
}

/** The customer's tier, and what it is given for. */
export function PricingTopCard(props: PricingTopCardProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { appCountry, appLanguage } = useLocale();
  const [isExplained, explain, close] = useBooleanState();
  const { bg: Background, linearGradientProps, lineColor = darkTheme.colors.B05 } = props;
  return (
    <View testID={testIDs.CONTAINER} style={styles.card}>
      <View style={StyleSheet.absoluteFill}>
        <Background />
      </View>
      <LinearGradient
        {...linearGradientProps}
        testID={testIDs.LINEAR_GRADIENT}
        style={StyleSheet.absoluteFill}
      />
      <View style={StyleSheet.absoluteFill}>
        <Moon />
      </View>
      <ThemeProvider theme={darkTheme}>
        <Standing {...props} lineColor={lineColor} onExplain={explain} />
      </ThemeProvider>
      <NetWorthModal
        isVisible={isExplained}
        testID={testIDs.NET_WORTH_MODAL_LEARN_MORE}
        onDismiss={close}
        onLearnMorePress={() => {
          close();
          navigate(ActRoutes.FAQ, {
            url: TIERS_LEARN_MORE_URL[appCountry][appLanguage],
            hideSearch: true,
          });
        }}
      />
    </View>
  );
}

function Standing({
  tierName,
  lineColor,
  lastUpdated,
  netWorth,
  benefitText,
  nextTier,
  onExplain,
}: PricingTopCardProps & { onExplain: () => void }) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.pricing_screen;
  const [whole, cents] = formatAmountValue(netWorth.value).split('.');
  return (
    <View style={styles.content}>
      <View style={styles.row}>
        <ZUITextView role="heading" variant="Sub2-Semi" testID={testIDs.TIER_NAME}>
          {tierName}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03" testID={testIDs.LAST_UPDATED_TEXT}>
          {interpolate(texts.as_of_text, { date: getDate(lastUpdated) })}
        </ZUITextView>
      </View>
      <View>
        <View style={styles.label}>
          <ZUITextView color="B02">{texts.net_worth_text}</ZUITextView>
          <ZUIIconButton
            icon={Info}
            size={16}
            iconColor="B02"
            hitSlop={16}
            aria-label={texts.net_worth_title}
            testID={testIDs.TOOLTIP}
            onPress={onExplain}
          />
        </View>
        <ZUITextView
          variant="Price2-Reg"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={testIDs.NET_WORTH_VALUE}
          style={styles.figure}
        >
          <ZUITextView variant="Price4-Reg">{`${getCurrencySymbol(netWorth.currency)} `}</ZUITextView>
          {whole}
          <ZUITextView variant="Price4-Reg">{`.${cents}`}</ZUITextView>
        </ZUITextView>
      </View>
      <ZUITextView variant="Caption1-Semi" testID={testIDs.BENEFIT_TEXT}>
        {benefitText}
      </ZUITextView>
      {nextTier && (
        <View style={[styles.next, { borderColor: lineColor }]}>
          <ZUITextView variant="Caption1-Semi">
            {withBlank(texts.next_tier_text) + nextTier.name}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B02" style={styles.shrinking}>
            {nextTier.text}
          </ZUITextView>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: { borderRadius: radius.m, overflow: 'hidden', backgroundColor: colors.etcBlackFixed },
  content: { gap: spacing.s4, padding: spacing.s4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  figure: fonts.figures,
  next: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.s3,
    paddingTop: spacing.s3,
    borderTopWidth: 1,
  },
  shrinking: { flexShrink: 1 },
}));
