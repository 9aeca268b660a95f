import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { RiskRatingData } from '@/wealth/catalogue/store/records';

import { ic_risk_meter as RiskMeter } from './ic_risk_meter';
import { RiskPopup } from './RiskPopup';

interface RiskRatingDescriptionProps {
  riskRatingData?: RiskRatingData;
  style?: StyleProp<ViewStyle>;
}

/** One line about the ratings on the cards, which leads to more. */
export function RiskRatingDescription({ riskRatingData, style }: RiskRatingDescriptionProps) {
  const styles = useStyles();
  const { risk_text } = useTranslations().select_portfolio;
  const [isOpen, setOpen] = useState(false);
  if (!riskRatingData) return null;
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        showRipple={false}
        style={[styles.row, style]}
        onPress={() => setOpen(true)}
      >
        <RiskMeter />
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
          <Interpolate
            str={risk_text}
            components={{ link: <ZUITextView variant="Caption1-Reg" color="B07" /> }}
          />
        </ZUITextView>
      </AnimatedRipple>
      <RiskPopup data={riskRatingData} visible={isOpen} onDismiss={() => setOpen(false)} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  text: { flex: 1 },
}));
