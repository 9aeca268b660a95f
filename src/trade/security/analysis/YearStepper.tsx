import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import { useActTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { formatYear } from './fiscalYear';
import { ic_chevron_left_forecast, ic_chevron_right_forecast } from './forecastChevrons';

interface YearStepperProps {
  year: number;
  /** Without a handler its chevron keeps its place, unseen. */
  onPrevious?: () => void;
  onNext?: () => void;
  /** Of the year's label */
  testID?: string;
}

export function YearStepper({ year, onPrevious, onNext, testID }: YearStepperProps) {
  const styles = useStyles();
  const texts = useActTranslations().stock_details_screen.forecast_section;
  return (
    <View style={styles.row}>
      <Step icon={ic_chevron_left_forecast} label={texts.previous_year_cta} onPress={onPrevious} />
      <Announced onlyChanges>
        <ZUITextView variant="Sub3-Semi" testID={testID} style={styles.year}>
          {formatYear(year)}
        </ZUITextView>
      </Announced>
      <Step icon={ic_chevron_right_forecast} label={texts.next_year_cta} onPress={onNext} />
    </View>
  );
}

interface StepProps {
  icon: ComponentType<SvgProps>;
  label: string;
  onPress?: () => void;
}

function Step({ icon: Chevron, label, onPress }: StepProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={label}
      disabled={!onPress}
      throttleTime={0}
      style={styles.step}
      onPress={() => onPress?.()}
    >
      <Chevron color={onPress ? undefined : 'transparent'} />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing, radius }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  year: { minWidth: spacing.s12, textAlign: 'center' },
  step: {
    width: spacing.s8,
    height: spacing.s8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
  },
}));
