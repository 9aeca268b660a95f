import type { ReactNode } from 'react';

import type { TimelineStep } from '@/store/portfolio/records';
import type { ColorName } from '@/ui/theme/tokens';
import {
  TimelineStatusEnum,
  TimelineStatusTypeEnum,
} from '@/wealth/dashboard/transactions/constants';

export interface TimelineItem {
  title?: string;
  description?: string;
  scheduledTime?: string;
  delayedText?: string;
  failedText?: string;
  titleTextColor?: ColorName;
  descriptionTextColor?: ColorName;
  showCheckIcon?: boolean;
  fillColor?: string;
  circleColor?: string;
  lineColor?: string;
  borderWidth?: number;
  showProgressLine?: boolean;
  chipText?: string;
  chipColor?: string;
  chipTextColor?: ColorName;
  renderDetail?: (item: TimelineItem) => ReactNode;
}

/** A check for what is done, a dot for what is under way, a ring for what is to come. */
export const transformTimeline = (
  steps: readonly TimelineStep[] | undefined,
  colors: Record<'B04' | 'B07' | 'R01', string>,
  failedLabel: string,
): TimelineItem[] =>
  (steps ?? []).map((step) => {
    const isDone = step.timelineStatus === TimelineStatusTypeEnum.COMPLETED;
    const isCurrent = step.timelineStatus === TimelineStatusTypeEnum.PROCESSING;
    const hasFailed = Boolean(step.paymentFailedMessage);
    const textColor = isDone || hasFailed ? 'B01' : 'B03';
    const ringColor = isCurrent || hasFailed ? colors.B07 : colors.B04;
    return {
      title: step.displayedStatus,
      description: step.message,
      scheduledTime: step.eta,
      delayedText: step.delayMessage,
      failedText: step.paymentFailedMessage,
      titleTextColor: textColor,
      descriptionTextColor: textColor,
      showCheckIcon: isDone,
      fillColor: isCurrent ? colors.B07 : 'transparent',
      circleColor: isDone ? 'transparent' : ringColor,
      lineColor: isDone ? colors.B07 : colors.B04,
      borderWidth: isCurrent ? 2 : 1,
      showProgressLine: step.status !== TimelineStatusEnum.COMPLETED,
      ...(hasFailed && { chipText: failedLabel, chipColor: colors.R01, chipTextColor: 'R02' }),
    };
  });
