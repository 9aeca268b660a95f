import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as pencil from '@/forms-charts/icons/phosphor/pencil-simple';
import { useTranslations } from '@/localisation/context';
import { FundSource, PortfolioStatusEnum } from '@/store/portfolio/constants';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/** Below the status bar, with text of the usual size. */
export const BAR_HEIGHT = 56;
/** What the bar gives up, over this much scrolling. */
const SHRINK = 12;
const COLLAPSE_DISTANCE = 48;
const FACTS_HEIGHT = 16;

const Pencil = createIcon(pencil.regular, phosphor);

export interface PortfolioIdentity {
  portfolioName?: string;
  portfolioLabel?: string;
  portfolioStatus?: PortfolioStatusEnum;
  portfolioFundSource?: FundSource;
  portfolioCurrency?: string;
  onBackPress: () => void;
  /** Without it there is no pencil. */
  handleEditPress?: () => void;
}

interface PortfolioAppBarProps extends PortfolioIdentity {
  offsetY: SharedValue<number>;
  icon?: string;
  isReskinned: boolean;
}

/** Says which portfolio this is. Once the page is scrolled it is lower, and keeps only the name. */
export function PortfolioAppBar({
  offsetY,
  icon,
  isReskinned,
  portfolioName,
  portfolioLabel,
  portfolioStatus,
  portfolioFundSource,
  portfolioCurrency,
  onBackPress,
  handleEditPress,
}: PortfolioAppBarProps) {
  const styles = useStyles();
  const texts = useTranslations().portfolio_details_screen;
  const backLabel = useBackLabel();
  const top = useTopInset();
  const label = portfolioLabel === portfolioName ? undefined : portfolioLabel;
  // Some labels end in their currency or their source of funds.
  const unlessInLabel = (fact?: string) => fact && !label?.includes(fact) && fact;
  const facts = [
    label,
    unlessInLabel(portfolioCurrency),
    portfolioFundSource === FundSource.SRS && unlessInLabel(FundSource.SRS),
    portfolioStatus === PortfolioStatusEnum.DORMANT && texts.dormant_text,
  ];

  const ground = useAnimatedStyle(() => rise(SHRINK * collapse(offsetY.get())));
  const row = useAnimatedStyle(() => rise((SHRINK / 2) * collapse(offsetY.get())));
  const name = useAnimatedStyle(() => rise((-FACTS_HEIGHT / 2) * collapse(offsetY.get())));
  const fadesIn = useAnimatedStyle(() => ({ opacity: collapse(offsetY.get()) }));
  const fadesOut = useAnimatedStyle(() => ({ opacity: 1 - collapse(offsetY.get() * 2) }));

  return (
    <View pointerEvents="box-none" style={{ paddingTop: top }}>
      <Animated.View style={[styles.ground, isReskinned && styles.reskinned, ground]}>
        <Animated.View style={[styles.edge, fadesIn]} />
      </Animated.View>
      <Animated.View pointerEvents="box-none" style={[styles.row, row]}>
        <ZUIIconButton
          icon={CaretLeft}
          size={20}
          iconColor="B01"
          aria-label={backLabel}
          testID={testIds.BACK_CTA}
          style={styles.button}
          onPress={() => onBackPress()}
        />
        {icon !== undefined && <AppImage source={{ uri: icon }} style={styles.icon} />}
        {portfolioName !== undefined && (
          <View style={styles.texts}>
            <Animated.View style={name}>
              <ZUITextView
                role="heading"
                variant="Sub3-Semi"
                numberOfLines={1}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={textScaling.controlLabel}
              >
                {portfolioName}
              </ZUITextView>
            </Animated.View>
            <Animated.View style={fadesOut}>
              <ZUITextView
                variant="Caption1-Reg"
                color="B03"
                numberOfLines={1}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={textScaling.tabBarAndBadge}
              >
                {facts.filter(Boolean).join(' · ')}
              </ZUITextView>
            </Animated.View>
          </View>
        )}
        {handleEditPress && (
          <ZUIIconButton
            icon={Pencil}
            size={20}
            iconColor="B01"
            aria-label={texts.edit_cta}
            testID={testIds.EDIT_CTA}
            style={styles.button}
            onPress={() => handleEditPress()}
          />
        )}
      </Animated.View>
    </View>
  );
}

/** From 0 at the top of the page to 1. */
function collapse(offset: number) {
  'worklet';
  return Math.min(Math.max(offset / COLLAPSE_DISTANCE, 0), 1);
}

function rise(by: number) {
  'worklet';
  return { transform: [{ translateY: -by }] };
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  ground: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: colors.G01 },
  reskinned: { backgroundColor: colors.secondaryContainer },
  edge: { height: 1, backgroundColor: colors.B05 },
  row: {
    minHeight: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s1,
  },
  button: { width: 44, height: 44 },
  icon: { width: 32, height: 32, marginLeft: spacing.s1, borderRadius: radius.m },
  texts: { flex: 1, marginLeft: spacing.s3, marginRight: spacing.s1 },
}));
