import { UploadFilled } from '@/forms-charts/icons/UploadFilled';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';

interface BrowseComponentProps {
  browseText: string;
  moreText: string;
  disabled: boolean;
  /** A line of text in place of the button. */
  showText: boolean;
  onPress: () => void;
}

export function BrowseComponent({
  browseText,
  moreText,
  disabled,
  showText,
  onPress,
}: BrowseComponentProps) {
  if (!showText)
    return (
      <ZelButton
        size="large"
        type="primary"
        variant="secondary"
        leftIcon={UploadFilled}
        disabled={disabled}
        onPress={onPress}
      >
        {browseText}
      </ZelButton>
    );
  return (
    <AnimatedRipple
      role="button"
      aria-label={moreText}
      disabled={disabled}
      style={{ minHeight: 44, alignItems: 'center', justifyContent: 'center' }}
      onPress={onPress}
    >
      <TextView variant="Body-Bolder-Md" color={disabled ? 'materialOutline' : 'primaryPrimary'}>
        {moreText}
      </TextView>
    </AnimatedRipple>
  );
}
