/*
 * Shows two headed paragraphs and a button in a bottom sheet. It has no state of its own: the
 * parent opens it, closes it and decides where the button leads.
 */
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NetWorthModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  /**
   * A press calls this alone and not onDismiss, so a parent that wants the sheet gone has to close
   * it here.
   */
  onLearnMorePress: () => void;
  /** Of the button. */
  testID?: string;
}

/** Explains how a customer comes by a tier. */
export function NetWorthModal({
  isVisible,
  onDismiss,
  onLearnMorePress,
  testID,
}: NetWorthModalProps) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.pricing_screen;
  // Pairs of title and description, shown in this order. The title is also the key, so the two
  // titles must differ in each language.
  const paragraphs = [
    [texts.net_worth_title, texts.net_worth_description],
    [texts.tier_title, texts.tier_description],
  ];
  // The title goes in as the label, while the visible heading comes from the first paragraph.
  return (
    <ZUIBottomSheetModal isVisible={isVisible} label={texts.net_worth_title} onDismiss={onDismiss}>
      <View style={styles.content}>
        {paragraphs.map(([title, description]) => (
          <View key={title} style={styles.paragraph}>
            <ZUITextView role="heading" variant="Sub2-Semi">
              {title}
            </ZUITextView>
            <ZUITextView color="B03">{description}</ZUITextView>
          </View>
        ))}
        <ZUITextButton
          upperCase
          icon={ArrowRight}
          iconAlignment="right"
          containerStyle={styles.button}
          testID={testID}
          onPress={onLearnMorePress}
        >
          {texts.learn_more_cta}
        </ZUITextButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

/**
 * Without flex-start the button would stretch across the sheet, and its text and arrow would no
 * longer be held together at the left.
 */
const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s6 },
  paragraph: { gap: spacing.s2 },
  button: { alignSelf: 'flex-start' },
}));
