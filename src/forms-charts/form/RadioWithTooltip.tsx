/*
 * Puts a question above a `RadioInputAdapter`, with an optional icon that opens an explanation and
 * an optional list of points between the two. Whether the popup is open is the only state kept
 * here; the chosen value stays with the caller. The adapter gets the question as `aria-label`
 * only, so the text isn't drawn twice.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { ic_question_circle } from '@/forms-charts/icons/ic_question_circle';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { useTheme } from '@/ui/theme/useTheme';

import { RadioInputAdapter } from './adapters/RadioInputAdapter';

/**
 * `label` is declared again below as a required text. `onValueChange` is left out because the
 * component fills it with the caller's `onChange`, so each press reports once.
 */
type RadioProps<Value> = Omit<
  ComponentProps<typeof RadioInputAdapter<Value>>,
  'label' | 'onValueChange'
>;

interface RadioWithTooltipProps<Value> extends RadioProps<Value> {
  label: string;
  /** The explanation that an icon beside the question opens. */
  tooltip?: string;
  tooltipTitle?: string;
  onTooltipClick?: () => void;
  /** Texts, or lines that the caller drew. */
  points?: readonly ReactNode[];
  /**
   * Points stay hidden until this is set, even when `points` has entries.
   */
  showPoints?: boolean;
  showBullets?: boolean;
}

/** A question with its explanation and its answers. */
export function RadioWithTooltip<Value = string>({
  label,
  tooltip,
  tooltipTitle,
  onTooltipClick,
  points = [],
  showPoints = false,
  showBullets = false,
  onChange,
  ...radio
}: RadioWithTooltipProps<Value>) {
  const { colors } = useTheme();
  const [isOpen, open, close] = useBooleanState();
  return (
    <View>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', marginBottom: 15 }}>
        <AppText variant="body2" color={colors.B01} style={{ width: '90%' }}>
          {label}
        </AppText>
        {Boolean(tooltip) && (
          <ToolTipButton
            icon={ic_question_circle}
            style={{ marginTop: -5 }}
            onPress={() => {
              // The popup opens whether or not the caller listens; `onTooltipClick` is an extra
              // notice and can't hold it back.
              open();
              onTooltipClick?.();
            }}
          />
        )}
      </View>
      {showPoints && (
        <BulletList
          variant="Caption1-Reg"
          lines={points}
          marks={showBullets ? 'bullets' : 'none'}
          style={{ gap: 0, marginBottom: 15 }}
        />
      )}
      <RadioInputAdapter {...radio} aria-label={label} onValueChange={onChange} />
      <InfoPopup theme="light" visible={isOpen} caption={tooltipTitle} onDismiss={close}>
        <AppText variant="body2" color={colors.B01}>
          {tooltip}
        </AppText>
      </InfoPopup>
    </View>
  );
}
