import { View } from 'react-native';

import { renderPriceValue } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { withSign } from '@/trade/holdings-watch/alerts/targetPriceAlert';
import type { TradableSecurity } from '@/trade/security/store/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useFieldStyles } from './fieldStyles';
import { PercentStepper } from './PercentStepper';
import { getValueFromPecentage } from './targetRules';
import { testIDs } from './testIds';
import { tpaInputAnalytics } from './tpaInputAnalytics';

const LIMIT = 100;
const QUICK_STEPS = [-10, -5, 5, 10];

interface AverageCostFieldsProps {
  /** A whole number. */
  percentage: string;
  averageCost: number;
  security: TradableSecurity;
  onChange: (percentage: string) => void;
}

/** A distance from what the customer paid. */
export function AverageCostFields({
  percentage,
  averageCost,
  security: { currency, country },
  onChange,
}: AverageCostFieldsProps) {
  const styles = useStyles();
  const field = useFieldStyles();
  const texts = useActTranslations().price_alert_input_modal;
  const now = Number(percentage);
  const price = renderPriceValue(getValueFromPecentage(averageCost, now), currency, country);
  const move = (step: number) => {
    const next = String(Math.min(LIMIT, Math.max(-LIMIT, now + step)));
    logAnalytics(tpaInputAnalytics.percentageButtonTap(next));
    onChange(next);
  };
  return (
    <>
      <View style={styles.band}>
        <ZUITextView color="B03">{texts.current_average_cost_text}</ZUITextView>
        <ZUITextView variant="Sub3-Semi" testID={testIDs.CURRENT_AVERAGE_PRICE}>
          {renderPriceValue(averageCost, currency, country)}
        </ZUITextView>
      </View>
      <View style={[field.group, styles.steps]}>
        <ZUITextView color="B03" style={field.caption}>
          {texts.average_cost_desc_text}
        </ZUITextView>
        <PercentStepper
          percentage={percentage}
          canLower={now > -LIMIT}
          canRaise={now < LIMIT}
          testIDs={{
            minus: testIDs.MINUS_BUTTON_ACA,
            plus: testIDs.PLUS_BUTTON_ACA,
            value: testIDs.TEXT_INPUT_BOX,
          }}
          onStep={(increase) => move(increase ? 1 : -1)}
        />
        <View style={styles.chips}>
          {QUICK_STEPS.map((step) => (
            <AnimatedRipple
              key={step}
              role="button"
              aria-label={undefined}
              throttleTime={0}
              testID={testIDs.BUTTON_VALUE}
              style={styles.chip}
              onPress={() => move(step)}
            >
              <ZUITextView variant="Caption1-Semi" color="B07">
                {withSign(step)}
              </ZUITextView>
            </AnimatedRipple>
          ))}
        </View>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {interpolate(texts.average_cost_target_text, { price })}
        </ZUITextView>
      </View>
    </>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  steps: { gap: spacing.s5, marginTop: spacing.s4 },
  chips: { flexDirection: 'row', gap: spacing.s2 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 60,
    minHeight: 36,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.B05,
  },
}));
