import { Trash } from '@/forms-charts/icons/Trash';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZelIconButton } from '@/ui/press/ZelIconButton';
import { useTheme } from '@/ui/theme/useTheme';

import { StockDeleteRowTestIDs } from './testIds';

export function DeleteStockButton({ ticker, onPress }: { ticker: string; onPress: () => void }) {
  const { colors, spacing } = useTheme();
  const { remove_cta } = useActTranslations().bundle_composition_screen;
  return (
    <ZelIconButton
      icon={Trash}
      size="large"
      type="material"
      variant="tertiary"
      iconColor={colors.materialOutline}
      aria-label={interpolate(remove_cta, { ticker })}
      testID={StockDeleteRowTestIDs.DELETE_CTA}
      containerStyle={{ marginRight: -spacing.s3 }}
      onPress={onPress}
    />
  );
}
