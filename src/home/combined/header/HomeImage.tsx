import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as eye from '@/forms-charts/icons/phosphor/eye';
import * as eyeSlash from '@/forms-charts/icons/phosphor/eye-slash';
import * as sparkle from '@/forms-charts/icons/phosphor/sparkle';
import { PNL_MASK_COUNT, WORTH_MASK_COUNT } from '@/home/combined/masking/constants';
import { useMaskedContext } from '@/home/combined/masking/MaskedContext';
import { MaskedTextView } from '@/home/combined/masking/MaskedTextView';
import { useRoom } from '@/home/useRoom';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { COMMON_HOME_EVENTS } from '@/services/analytics/commonHomeEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getUserPlan } from '@/store/user/selectors';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { darkTheme, makeStyles, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

import { HomeImageSkeleton } from './HomeImageSkeleton';
import { HomePicture } from './HomePicture';
import { ic_dividends } from './ic_dividends';
import { useIsDaytime } from './useIsDaytime';
import {
  selectDividendTotal,
  selectIsWorthLoading,
  selectIsWorthUnknown,
  selectTotalWorth,
} from './worth';

export const HomePageCardTestIDs = addPackage({
  DROPDOWN: 'dropdown',
  HOME_PAGE_CONTAINER_CURRENT_VALUE: 'home_page_image_current_value',
  NET_WORTH_CURRENCY: 'net_worth_currency',
  EYE_ICON: 'eye_icon',
  TOTAL_DIVIDEND_YIELD: 'total_dividend_yield',
});

const Eye = createIcon(eye.regular, phosphor);
const EyeSlash = createIcon(eyeSlash.regular, phosphor);
const Sparkle = createIcon(sparkle.fill, phosphor);

const ABOVE_TABS = 76;

/** Keeps the figures readable where they lie over the hills. */
const veil = ['rgba(4, 21, 52, 0)', 'rgba(4, 21, 52, 0.3)'] as const;

/** What the customer has, over a picture of the day or of the night. */
export function HomeImage() {
  const { width } = useFrame();
  const { spacing } = useTheme();
  const styles = useStyles();
  const isDay = useIsDaytime();
  const isLoading = useAppSelector(selectIsWorthLoading);
  const isTight = useRoom() === 'tight';
  const frameWidth = width - spacing.s8;
  return (
    <ThemeProvider theme={darkTheme}>
      <View style={[styles.frame, { width: frameWidth, minHeight: frameWidth / 2 }]}>
        <View style={StyleSheet.absoluteFill}>
          <HomePicture isDay={isDay} />
        </View>
        <LinearGradient colors={veil} style={[styles.content, isTight && styles.belowTier]}>
          {isLoading ? (
            <HomeImageSkeleton />
          ) : (
            <>
              <LabelRow />
              <Worth />
            </>
          )}
        </LinearGradient>
        <TierPlan />
      </View>
    </ThemeProvider>
  );
}

function LabelRow() {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.homepage_screen;
  const { isMasked, setMasked } = useMaskedContext();
  const handleEyePress = () => {
    if (isMasked) logAnalytics(COMMON_HOME_EVENTS.unmaskValuesClick());
    else {
      logAnalytics(COMMON_HOME_EVENTS.maskValuesClick());
      ZUIToast.show(texts.tap_eye_text, { bottomOffset: ABOVE_TABS });
    }
    setMasked(!isMasked);
  };
  return (
    <View style={styles.row}>
      <ZUITextView variant="Body2-Reg">{texts.net_worth_text}</ZUITextView>
      <ZUIIconButton
        icon={isMasked ? EyeSlash : Eye}
        size={20}
        iconColor="B01"
        throttleTime={0}
        aria-label={isMasked ? texts.show_amounts_cta : texts.hide_amounts_cta}
        testID={HomePageCardTestIDs.EYE_ICON}
        onPress={handleEyePress}
      />
    </View>
  );
}

function Worth() {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.homepage_screen;
  const { isMasked } = useMaskedContext();
  const { value, currency } = useAppSelector(selectTotalWorth);
  const isUnknown = useAppSelector(selectIsWorthUnknown);
  const dividends = useAppSelector((state) => selectDividendTotal(state, currency));
  const sign = getCurrencySymbol(currency);
  const [whole, cents] = formatAmountValue(value).split('.');
  if (isUnknown) return <ZUITextView variant="Price1-Reg">-</ZUITextView>;
  return (
    <>
      <ZUITextView
        variant="Price1-Reg"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.figure}
      >
        <ZUITextView variant="Price3-Reg" testID={HomePageCardTestIDs.NET_WORTH_CURRENCY}>
          {`${sign} `}
        </ZUITextView>
        <MaskedTextView
          variant="Price1-Reg"
          maskLength={WORTH_MASK_COUNT}
          testID={HomePageCardTestIDs.HOME_PAGE_CONTAINER_CURRENT_VALUE}
        >
          {whole}
        </MaskedTextView>
        {!isMasked && <ZUITextView variant="Price3-Reg">{`.${cents}`}</ZUITextView>}
      </ZUITextView>
      {Boolean(dividends) && (
        <View style={styles.row}>
          <ZUIIcon source={ic_dividends} size={16} />
          <ZUITextView variant="Caption1-Semi" testID={HomePageCardTestIDs.TOTAL_DIVIDEND_YIELD}>
            {texts.dividends_text}
            <MaskedTextView variant="Caption1-Semi" maskLength={PNL_MASK_COUNT}>
              {sign + formatAmountValue(dividends)}
            </MaskedTextView>
          </ZUITextView>
        </View>
      )}
    </>
  );
}

function TierPlan() {
  const styles = useStyles();
  const { general, brand_refresh } = useTranslations();
  const tiers: Partial<Record<string, string>> = general.tiers;
  const plan = useAppSelector(getUserPlan);
  if (!plan) return null;
  return (
    <View style={styles.tier}>
      <ZUIIcon source={Sparkle} size={12} color="G02" />
      <ZUITextView variant="Caption1-Semi">
        {interpolate(brand_refresh.menu_screen.tier_text, { tier: tiers[plan] ?? plan })}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, growLength, spacing }) => ({
  frame: {
    marginHorizontal: spacing.s4,
    marginTop: spacing.s3,
    borderRadius: spacing.s2,
    overflow: 'hidden',
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s3,
  },
  belowTier: { paddingTop: spacing.s6 + growLength(16), paddingBottom: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  figure: { ...fonts.figures, marginVertical: spacing.s1 },
  tier: {
    position: 'absolute',
    top: spacing.s3,
    right: spacing.s3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: 4,
    // 60 %
    backgroundColor: `${colors.etcScrim100}99`,
  },
}));
