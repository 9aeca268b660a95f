import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as repeat } from '@/forms-charts/icons/phosphor/repeat';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { placeOf, RECURRING_TRANSFER_WIDGET_EVENTS as EVENTS } from './events';

const Repeat = createIcon(repeat, phosphor);

interface HKStandingInstructionBoxProps {
  isFromHome: boolean;
  portfolioId?: string | number;
}

/** Invites to set up a first recurring transfer. */
export function HKStandingInstructionBox({
  isFromHome,
  portfolioId,
}: HKStandingInstructionBoxProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useTranslations().general.recurring_transfer_card;
  const open = () => {
    logAnalytics(EVENTS.setupNowClick(placeOf(isFromHome)));
    navigation.navigate(Routes.StandingInstructions, { portfolioId });
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      showRipple={false}
      scaleOnPress={false}
      style={styles.box}
      onPress={open}
    >
      <ZUITextView variant="Label3-Wide" upperCase>
        {texts.card_caption}
      </ZUITextView>
      <ZUITextView style={styles.text}>{texts.card_sub_text}</ZUITextView>
      <View style={styles.action}>
        <ZUITextView variant="Label3-Wide" color="B07" upperCase>
          {texts.set_up_now_cta}
        </ZUITextView>
        <CaretRight width={12} color={colors.B07} />
      </View>
      <View style={styles.picture}>
        <Repeat width={112} color={colors.primaryOutlineVariant} />
      </View>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  box: {
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.primaryContainerLow,
  },
  text: { width: '55%' },
  action: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  picture: { position: 'absolute', top: spacing.s3, right: -spacing.s4 },
}));
