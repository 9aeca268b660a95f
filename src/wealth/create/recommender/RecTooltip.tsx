/*
 * Puts an icon button and the popup it opens into one ThemeScope, so that both follow the theme of
 * the screen. Whether the popup is open is kept here; the caller merely hears of the tap.
 */
import { Information } from '@/forms-charts/icons/Information';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { spacing } from '@/ui/theme/tokens';

import type { Look } from './look';
import { RecText } from './RecText';
import { resultTestIds } from './testIds';

interface RecTooltipProps {
  screenTheme?: Look;
  /**
   * Used twice: as the spoken label of the icon and as the caption of the popup.
   */
  caption?: string;
  /**
   * Left out, its line and the gap beneath it aren't rendered.
   */
  subCaption?: string;
  description?: string;
  icon?: IconSource;
  onTooltipClick?: () => void;
}

/** An icon that opens an explanation. */
export function RecTooltip({
  screenTheme = 'light',
  caption = '',
  subCaption,
  description = '',
  icon = Information,
  onTooltipClick,
}: RecTooltipProps) {
  const [isOpen, open, close] = useBooleanState();
  return (
    <ThemeScope isDark={screenTheme === 'dark'}>
      <ZUIIconButton
        aria-label={caption}
        icon={icon}
        iconColor="B03"
        size={14}
        hitSlop={15}
        testID={resultTestIds.REC_TOOLTIP_CONTAINER}
        onPress={() => {
          // The caller is told first, then the popup opens, also where no callback was given.
          // Closing isn't reported.
          onTooltipClick?.();
          open();
        }}
      />
      <InfoPopup visible={isOpen} theme={screenTheme} caption={caption} onDismiss={close}>
        {subCaption && (
          <RecText variant="subtitle3" style={{ marginBottom: spacing.s2 }}>
            {subCaption}
          </RecText>
        )}
        <RecText variant="body2">{description}</RecText>
      </InfoPopup>
    </ThemeScope>
  );
}
