/*
 * Draws a progress panel in fixed theme colours, with an optional announced text under the bar,
 * and lets a parent ask through a ref whether the progress is complete.
 */
import { type Ref, useImperativeHandle } from 'react';

import { ProgressPanel } from '@/ui/controls/LinearProgressBar';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface LinearProgressNewProps {
  /** From 0 to 1. */
  progress?: number;
  progressText?: string;
  /**
   * The ref comes in as an ordinary prop, without `forwardRef`.
   */
  ref?: Ref<{ progressComplete: boolean }>;
}

/** A dark page with a bar that shows the progress it is given. */
export function LinearProgressNew({ progress = 0, progressText, ref }: LinearProgressNewProps) {
  const { colors, spacing } = useTheme();
  // Rounding down means that 0.99 gives 0 and is not complete, while 1 is. The handle is rebuilt
  // when `progress` changes, so a parent reads the current answer.
  useImperativeHandle(ref, () => ({ progressComplete: Math.floor(progress) === 1 }), [progress]);
  return (
    <ProgressPanel
      progress={progress}
      colors={{ panel: colors.B01, track: colors.B08, fill: colors.W02 }}
      margin={spacing.s11}
      borderRadius={16}
    >
      {Boolean(progressText) && (
        <Announced>
          <ZUITextView
            variant="Sub1-Reg"
            color="W02"
            style={{ marginTop: spacing.s5, textAlign: 'center' }}
          >
            {progressText}
          </ZUITextView>
        </Announced>
      )}
    </ProgressPanel>
  );
}
