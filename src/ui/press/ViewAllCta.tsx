/*
 * Draws a translated "view all" text button with an arrow after it, and leaves the navigation to
 * the caller's onPress.
 */
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useActTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

import { ZUITextButton } from './ZUITextButton';

const testIds = addPackage({ VIEW_ALL_CTA: 'view_all_cta' });

interface ViewAllCtaProps {
  onPress: () => void;
  /**
   * Worth setting where several lists share a screen, since they would otherwise have the same ID.
   */
  testID?: string;
}

/** Under a list that goes on elsewhere. */
export function ViewAllCta({ onPress, testID = testIds.VIEW_ALL_CTA }: ViewAllCtaProps) {
  const { spacing } = useTheme();
  const { view_all_cta } = useActTranslations().general;
  // flex-end puts the button at the far side of a column.
  return (
    <ZUITextButton
      upperCase
      textVariant="Label3-Wide"
      icon={ArrowRight}
      iconAlignment="right"
      testID={testID}
      containerStyle={{ alignSelf: 'flex-end', marginTop: spacing.s2 }}
      onPress={onPress}
    >
      {view_all_cta}
    </ZUITextButton>
  );
}
