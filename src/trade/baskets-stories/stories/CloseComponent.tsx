import { Cancel } from '@/forms-charts/icons/Cancel';
import { useActTranslations } from '@/localisation/context';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';

const testIds = addPackage({ CLOSE_BUTTON: 'close_button' });

interface CloseComponentProps {
  hidePopup: () => void;
  /** Of the disc behind the cross. */
  color: string;
}

export function CloseComponent({ hidePopup, color }: CloseComponentProps) {
  const { close_cta } = useActTranslations().home_screen.story_section;
  return (
    <ZUIIconButton
      icon={Cancel}
      iconColor="B01"
      size={12}
      aria-label={close_cta}
      testID={testIds.CLOSE_BUTTON}
      style={{
        width: 20,
        height: 20,
        margin: 2,
        marginTop: 12,
        borderRadius: 10,
        backgroundColor: color,
      }}
      onPress={hidePopup}
    />
  );
}
