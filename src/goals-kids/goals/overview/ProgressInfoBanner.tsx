/*
 * Shows an amount against its target as a card: a title with an explanation button, both figures,
 * a bar, an optional alert and a banner with advice. The caller supplies the figures and the
 * texts, and the card's own state is whether the explanation is open. Whatever it doesn't use
 * itself (info, btnText and onPress) goes on to ActionInfoBanner.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ProgressBar } from '@/goals-kids/goals/card/ProgressBar';
import { useGoalFormats } from '@/goals-kids/goals/useGoalFormats';
import { InfoModal, type InfoModalType } from '@/ui/modals/InfoModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ActionInfoBanner } from './ActionInfoBanner';

interface ProgressInfoBannerProps {
  title: string;
  /**
   * Handed straight to the bar and not worked out from value and target, so the caller has to keep
   * the three in step.
   */
  progress: number;
  /** Of the bar and the alert. */
  color: string;
  value: number;
  /**
   * Used for the text alone, where formatAmount takes it as a number or a string.
   */
  target: number | string;
  caption: string;
  /**
   * Missing or empty, it draws nothing. The Boolean() around it matters: an empty string would
   * otherwise become a child of the View, and React Native wants text inside a text component.
   */
  alertText?: string;
  info: string;
  btnText: string;
  onPress: () => void;
  /** Explains the title. */
  infoType: InfoModalType;
  /**
   * For what the caller wants to do besides, such as logging. The card opens the explanation
   * itself.
   */
  onToolTipPress: () => void;
}

/** An amount on its way to another one. */
export function ProgressInfoBanner({
  title,
  progress,
  color,
  value,
  target,
  caption,
  alertText,
  infoType,
  onToolTipPress,
  ...action
}: ProgressInfoBannerProps) {
  const styles = useStyles();
  const { formatAmount } = useGoalFormats();
  // Set by the button beside the title and cleared when the modal is dismissed.
  const [isExplained, setExplained] = useState(false);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ZUITextView role="heading" upperCase variant="Label2-Wide">
          {title}
        </ZUITextView>
        <ToolTipButton
          aria-label={title}
          onPress={() => {
            onToolTipPress();
            setExplained(true);
          }}
        />
      </View>
      <View style={[styles.row, styles.wide]}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {caption}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" style={styles.figures}>
          {`${formatAmount(value)} / ${formatAmount(target)}`}
        </ZUITextView>
      </View>
      <ProgressBar
        aria-label={title}
        progress={progress}
        height={8}
        minWidthIfProgress={8}
        progressText=""
        filledColor={color}
        unfilledColor={styles.track.backgroundColor}
      />
      {Boolean(alertText) && (
        <ZUITextView variant="Caption1-Semi" style={{ color }}>
          {alertText}
        </ZUITextView>
      )}
      <ActionInfoBanner {...action} />
      <InfoModal type={infoType} isVisible={isExplained} onDismiss={() => setExplained(false)} />
    </View>
  );
}

/**
 * The track entry isn't put on a view. The component reads its colour and passes it to the bar,
 * which takes a colour and not a style.
 */
const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wide: { flexWrap: 'wrap', justifyContent: 'space-between' },
  figures: fonts.figures,
  track: { backgroundColor: colors.B05 },
}));
