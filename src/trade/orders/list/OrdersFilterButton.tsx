import { createContext, use } from 'react';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill, regular } from '@/forms-charts/icons/phosphor/funnel';
import { useActTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';

const Funnel = createIcon(regular, phosphor);
const FunnelFilled = createIcon(fill, phosphor);

/** The bars take their button as a component without props of ours. */
export const FilterControl = createContext<{ isActive: boolean; open?: () => void }>({
  isActive: false,
});

export function OrdersFilterButton({
  isOnDark = false,
}: {
  scrolled?: boolean;
  isOnDark?: boolean;
}) {
  const { isActive, open } = use(FilterControl);
  const texts = useActTranslations().orders_screen.filter_modal;
  return (
    <ZUIIconButton
      icon={isActive ? FunnelFilled : Funnel}
      size={22}
      iconColor={isOnDark ? 'etcWhiteFixed' : 'B07'}
      aria-label={isActive ? texts.active_label : texts.title}
      onPress={open}
    />
  );
}
