import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { SecurityTypeEnum } from '@/constants/trade';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useLocale } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import type { HelpTopic } from './helpSections';
import { LearnMoreModal, useHelpEntry } from './LearnMoreModal';

const learnMoreCtaTestIds = addPackage({
  LEARN_MORE_CTA: 'learn_more_cta',
  COACHMARK: 'learn_more_coachmark',
  COACHMARK_CLOSE_ICON: 'learn_more_coachmark_close_icon',
  COACHMARK_TEXT: 'learn_more_coachmark_text',
});

const SHOWN = STORAGE_KEYS.LEARN_MORE_ORDER_TYPE_COACHMARK_SHOWN;

type LearnMoreCtaProps = Omit<HelpTopic, 'securityType'> & Partial<HelpTopic>;

/** Leads from an order form to the explanation of its type. The first form on this phone points it out. */
export function LearnMoreCta({
  securityType = SecurityTypeEnum.INDIVIDUAL,
  ...order
}: LearnMoreCtaProps) {
  const styles = useStyles();
  const { general, at } = useLocale().strings;
  const topic = { ...order, securityType };
  const hasHelp = useHelpEntry(topic) !== undefined;
  const [isOpen, setOpen] = useState(false);
  const [isPointedOut, setPointedOut] = useState(() => !keyValueStorage.getBoolean(SHOWN));
  // On a small phone it would push the message under the amount out of sight.
  const hasRoom = useFrame().height >= 700;
  useEffect(() => {
    if (hasHelp) keyValueStorage.setBoolean(SHOWN, true);
  }, [hasHelp]);
  if (!hasHelp) return null;

  const open = () => {
    setPointedOut(false);
    setOpen(true);
  };
  return (
    <View style={styles.column}>
      <ZUITextButton size="small" testID={learnMoreCtaTestIds.LEARN_MORE_CTA} onPress={open}>
        {at.trade_screen.learn_more_cta}
      </ZUITextButton>
      {isPointedOut && hasRoom && (
        <View testID={learnMoreCtaTestIds.COACHMARK} style={styles.bubble}>
          <View style={styles.pointer} />
          <ZUITextView
            variant="Caption1-Reg"
            color="W01"
            testID={learnMoreCtaTestIds.COACHMARK_TEXT}
            style={styles.text}
          >
            {at.trade_screen.learn_more_coachmark_text}
          </ZUITextView>
          <ZUIIconButton
            aria-label={general.close_cta}
            icon={Cancel}
            size={12}
            iconColor="W01"
            testID={learnMoreCtaTestIds.COACHMARK_CLOSE_ICON}
            onPress={() => setPointedOut(false)}
          />
        </View>
      )}
      <LearnMoreModal {...topic} isVisible={isOpen} onDismiss={() => setOpen(false)} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s1 },
  // It takes room of its own: floating, it would cover the amount.
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    maxWidth: '100%',
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.B01,
  },
  pointer: {
    position: 'absolute',
    top: -4,
    left: '50%',
    width: 8,
    height: 8,
    backgroundColor: colors.B01,
    transform: [{ rotate: '45deg' }],
  },
  text: { flexShrink: 1 },
}));
