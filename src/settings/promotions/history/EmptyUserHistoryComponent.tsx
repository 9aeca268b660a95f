/*
 * Tells the customer that there is no code to show, through NoHistory on a dark theme and
 * TertiaryEmptyView on a light one. Text and picture are the same, but each branch has its own
 * test ID.
 */
import { useTranslations } from '@/localisation/context';
import { empty_promo } from '@/settings/promotions/promoPictures';
import { TertiaryEmptyView } from '@/ui/feedback/EmptyView';
import { useTheme } from '@/ui/theme/useTheme';

import { NoHistory } from './NoHistory';
import { testIDs } from './testIds';

export function EmptyUserHistoryComponent() {
  const { isDark } = useTheme();
  const { no_code_text } = useTranslations().referral_history_screen;
  if (isDark) return <NoHistory testID={testIDs.EMPTY_COMPONENT_WEALTH} />;
  return (
    <TertiaryEmptyView
      title=""
      description={no_code_text}
      image={empty_promo}
      testID={testIDs.EMPTY_COMPONENT_AT}
    />
  );
}
