/*
 * Shows the title and description that the translations hold for one field, as one entry of the
 * explanations sheet.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { OverviewSectionTestIds } from './testIds';

/** What one figure means. */
export function OverviewSection({ field }: { field: string }) {
  const { spacing } = useTheme();
  const entry = useTranslations().performance_screen.overview_modal[field];
  // A field is a plain string, so it may have no entry in the current texts. It then renders
  // nothing.
  if (!entry) return null;
  return (
    <View style={{ gap: spacing.s1 }}>
      <ZUITextView variant="Sub3-Semi" testID={OverviewSectionTestIds.TITLE_TEXT}>
        {entry.title_text}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" testID={OverviewSectionTestIds.DESC_TEXT}>
        {entry.description_text}
      </ZUITextView>
    </View>
  );
}
