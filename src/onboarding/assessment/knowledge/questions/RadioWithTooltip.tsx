/*
 * Shows one yes-or-no question with optional help and an optional list of criteria. The answer
 * belongs to the caller: value comes in, and a choice goes out through onChange. The component's
 * own state is whether the help sheet is open. The question configurations of this folder name it
 * as their component and supply the rest as fields.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AnswerButtons } from '@/forms-charts/form/adapters/AnswerButtons';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RadioWithTooltipProps {
  label: string;
  tooltipTitle?: string;
  /**
   * Without this text, or with an empty one, there is no help button and so no way to open the
   * sheet. It also decides the wording of the answers: with it an option shows its valueLabel, if
   * it has one, and otherwise its label. The second page's question sets no tooltip, so its
   * options read yes_text and no_text although yesOrNo supplies both wordings.
   */
  tooltip?: string;
  onTooltipClick?: () => void;
  /** Texts, or lines that the caller drew. */
  points?: readonly ReactNode[];
  /**
   * False by default, so points passed without it are not drawn.
   */
  showPoints?: boolean;
  /**
   * Has an effect only together with showPoints.
   */
  showBullets?: boolean;
  /** `valueLabel` is the answer as a sentence, for a question about what the customer has. */
  options: readonly { label: string; valueLabel?: string; value: boolean }[];
  /**
   * Undefined means not answered yet, while false is a given no; keep the two apart.
   */
  value?: boolean;
  onChange: (value: boolean) => void;
  error?: string;
  disabled?: boolean;
}

/** A question about a list of criteria, with a sheet that explains them. */
export function RadioWithTooltip({
  label,
  tooltipTitle,
  tooltip,
  onTooltipClick,
  points = [],
  showPoints = false,
  showBullets = false,
  options,
  value,
  onChange,
  error,
  disabled,
}: RadioWithTooltipProps) {
  const styles = useStyles();
  const [isOpen, open, close] = useBooleanState();
  const paragraph = (text?: string) => (
    <ZUITextView variant="Body2-Reg" color="B03">
      {text}
    </ZUITextView>
  );
  return (
    <View>
      <View style={styles.question}>
        <ZUITextView variant="Sub3-Semi" color="B01" style={styles.label}>
          {label}
        </ZUITextView>
        {Boolean(tooltip) && (
          <ToolTipButton
            aria-label={tooltipTitle}
            onPress={() => {
              // The sheet opens first, then the caller's callback runs, on every press of the
              // button.
              open();
              onTooltipClick?.();
            }}
          />
        )}
      </View>
      {showPoints && (
        <BulletList
          variant="Body2-Reg"
          lines={points}
          marks={showBullets ? 'bullets' : 'none'}
          style={styles.points}
        />
      )}
      <AnswerButtons
        {...{ label, value, onChange, error, disabled }}
        options={options.map((one) => ({
          value: one.value,
          label: (tooltip && one.valueLabel) || one.label,
        }))}
      />
      <ZUIBottomSheetModal isVisible={isOpen} title={tooltipTitle} onDismiss={close}>
        {paragraph(tooltip)}
      </ZUIBottomSheetModal>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  question: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  label: { flex: 1 },
  points: { gap: spacing.s3, marginTop: spacing.s4 },
}));
