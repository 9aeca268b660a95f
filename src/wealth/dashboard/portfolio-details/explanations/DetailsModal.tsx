/*
 * Lists an explanation for each field registered in DetailTooltipContext, in a scrolling bottom
 * sheet. The figures register themselves by mounting a DetailTooltip, so the sheet and the figures
 * must sit under the same provider; with the context's default value the list stays empty.
 */
import { Fragment, use } from 'react';
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { useTheme } from '@/ui/theme/useTheme';

import { DetailTooltipContext } from './DetailTooltipContext';
import { OverviewSection } from './OverviewSection';

interface DetailsModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Explains the figures that are on the screen, and no others. */
export function DetailsModal({ isVisible, onDismiss }: DetailsModalProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().performance_screen;
  // The field serves as the React key below, which works because addField skips one that is
  // already held.
  const { fields } = use(DetailTooltipContext);
  return (
    <ZUIBottomSheet isVisible={isVisible} title={texts.details_text} onDismiss={onDismiss}>
      <ScrollView contentContainerStyle={{ gap: spacing.s4 }}>
        {fields.map((field, index) => (
          <Fragment key={field}>
            {index > 0 && <ZUIDivider />}
            <OverviewSection field={field} />
          </Fragment>
        ))}
      </ScrollView>
    </ZUIBottomSheet>
  );
}
