/*
 * Draws the small help icon beside a title or label and passes presses on; what opens is up to the
 * widget around it.
 */
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';

interface HelpButtonProps {
  /** The word that it explains. */
  label?: string;
  testID?: string;
  onPress: () => void;
}

/**
 * The label goes into the spoken name of the button. Without one an empty text is filled in, not
 * undefined.
 */
export function HelpButton({ label = '', testID, onPress }: HelpButtonProps) {
  const { explain_cta } = useTranslations().template_page;
  return (
    <ZUIIconButton
      icon={HelpFilled}
      size={12}
      iconColor="neutralNeutral"
      aria-label={interpolate(explain_cta, { label })}
      hitSlop={10}
      scale={0.9}
      testID={testID}
      onPress={onPress}
    />
  );
}
