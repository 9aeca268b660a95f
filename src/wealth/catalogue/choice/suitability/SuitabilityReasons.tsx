import { useState } from 'react';
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import {
  getSuitabilityReasons,
  type SuitabilityReason,
} from '@/wealth/suitability/reasons/getSuitabilityReasons';

const testIds = addPackage({
  SUITABILITY_REASONS: 'suitability_reasons',
  UNSUITABLE_REASONS_ICON: 'unsuitable_reasons_icon',
});

interface SuitabilityReasonsProps {
  /** Keys of the reasons, in their order. */
  reasonsFlags: readonly string[];
  /** They speak for the portfolio, not against it. */
  isSuitablePortolioScreen: boolean;
  /** Tells more about a reason against it. */
  handlePress: (key: string) => void;
}

/** Why a portfolio suits the customer, or may not. */
export function SuitabilityReasons({
  reasonsFlags,
  isSuitablePortolioScreen,
  handlePress,
}: SuitabilityReasonsProps) {
  const styles = useStyles();
  const texts = useTranslations().suitability_screen;
  const [isOpen, setOpen] = useState(false);
  const reasons: Partial<Record<string, SuitabilityReason>> = getSuitabilityReasons(
    isSuitablePortolioScreen ? texts.portfolio_suitable_reasons : texts.suitability_reasons,
  );
  return (
    <View>
      <AnimatedRipple
        role="button"
        aria-label={texts.reasons_caption}
        aria-expanded={isOpen}
        hitSlop={10}
        throttleTime={0}
        scaleOnPress={false}
        style={styles.header}
        onPress={() => setOpen(!isOpen)}
      >
        <ZUITextView upperCase variant="Label3-Wide">
          {texts.reasons_caption}
        </ZUITextView>
        <ZUIIcon source={isOpen ? MinusHeavy : PlusHeavy} size={16} color="B07" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen}>
        {reasonsFlags.map((key) => (
          <View key={key} style={styles.reason}>
            <View style={styles.bullet}>
              <ZUIIcon source={ArrowRight} size={14} color="B03" />
            </View>
            <ZUITextView
              variant="Body2-Reg"
              color="B02"
              testID={testIds.SUITABILITY_REASONS}
              style={styles.text}
            >
              {reasons[key]?.messageText}
            </ZUITextView>
            {!isSuitablePortolioScreen && key in texts.reason_details && (
              <ZUIIconButton
                icon={CaretRight}
                size={16}
                hitSlop={14}
                aria-label={interpolate(texts.reason_details_cta, {
                  reason: reasons[key]?.messageText ?? '',
                })}
                testID={testIds.UNSUITABLE_REASONS_ICON}
                style={styles.more}
                onPress={() => handlePress(key)}
              />
            )}
          </View>
        ))}
      </ZUICollapsibleView>
      <ZUIDivider color="B05" />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.s4,
  },
  reason: { flexDirection: 'row', gap: spacing.s3, paddingBottom: spacing.s4 },
  bullet: { paddingTop: spacing.s1 },
  text: { flex: 1 },
  more: { alignSelf: 'center' },
}));
