import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

import { ZUIIconButton, type ZUIIconButtonProps } from './ZUIIconButton';

interface PageCrossProps extends Omit<ZUIIconButtonProps, 'aria-label' | 'icon' | 'onPress'> {
  icon?: ZUIIconButtonProps['icon'];
  onPress: () => void;
}

/** The cross that closes a page. The phone's back button does what it does, and Escape in a browser. */
export function PageCross({ onPress, ...rest }: PageCrossProps) {
  const { close_cta } = useTranslations().general;
  useBackHandler(() => {
    onPress();
    return true;
  });
  return (
    <ZUIIconButton
      icon={Cancel}
      iconColor="B01"
      aria-label={close_cta}
      {...rest}
      onPress={() => onPress()}
    />
  );
}
