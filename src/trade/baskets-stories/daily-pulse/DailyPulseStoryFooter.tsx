import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useActTranslations } from '@/localisation/context';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';

import { DisclaimerSheet } from './DisclaimerSheet';

interface DailyPulseStoryFooterProps {
  primaryCtaText?: string;
  onPrimaryPress: () => void;
  onModalOpen: () => void;
  onModalClose: () => void;
}

/** What can be done about a page, and how it came about. */
export function DailyPulseStoryFooter({
  primaryCtaText,
  onPrimaryPress,
  onModalOpen,
  onModalClose,
}: DailyPulseStoryFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const texts = useActTranslations().portfolio_insights_screen;
  const [isOpen, open, close] = useBooleanState();
  return (
    <View
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom,
        minHeight: primaryCtaText ? 90 : 40,
        paddingHorizontal: 24,
      }}
    >
      {primaryCtaText && (
        <ZUIButton size="large" uppercase onPress={onPrimaryPress}>
          {primaryCtaText}
        </ZUIButton>
      )}
      <ZUITextButton
        type="dark"
        upperCase
        textVariant="Label3-Wide"
        containerStyle={{ alignSelf: 'center', marginTop: 8 }}
        onPress={() => {
          open();
          onModalOpen();
        }}
      >
        {texts.disclaimer_cta}
      </ZUITextButton>
      <DisclaimerSheet
        isVisible={isOpen}
        onDismiss={() => {
          close();
          onModalClose();
        }}
      />
    </View>
  );
}
