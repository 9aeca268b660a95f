import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { InlineLink } from '@/ui/text/InlineLink';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const SHEET_CLOSING_TIME = 400;

interface OptionIntroModalProps {
  visible: boolean;
  setVisibility: (isVisible: boolean) => void;
  handleTradeProceed: () => void;
}

export function OptionIntroModal({
  visible,
  setVisibility,
  handleTradeProceed,
}: OptionIntroModalProps) {
  const { spacing } = useTheme();
  const { navigate } = useAppNavigation();
  const texts = useActTranslations().options.first_kyc_screen.popup_modal;
  const handleContactUs = () => {
    setVisibility(false);
    setTimeout(() => navigate(ActRoutes.HELP), SHEET_CLOSING_TIME);
  };
  return (
    <ZUIBottomSheetModal
      isVisible={visible}
      title={texts.heading}
      onDismiss={() => setVisibility(false)}
    >
      <View style={{ gap: spacing.s6 }}>
        <ZUITextView variant="Body2-Reg" color="B03">
          <Interpolate
            str={texts.body_text}
            components={{ linkText: <InlineLink onPress={handleContactUs} /> }}
          />
        </ZUITextView>
        <ZUIButton uppercase size="large" onPress={handleTradeProceed}>
          {texts.lets_go}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}
