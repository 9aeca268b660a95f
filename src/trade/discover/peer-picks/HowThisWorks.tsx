import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { PEER_PICKS_EVENTS } from './peerPicksEvents';
import { testIDs } from './testIDs';

export function HowThisWorks() {
  const { spacing } = useTheme();
  const { how_this_works_cta, how_this_works_modal: texts } =
    useActTranslations().peer_picks_screen;
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    logAnalytics(PEER_PICKS_EVENTS.howThisWorksClick());
  };
  const description = () => (
    <View style={{ gap: spacing.s3 }}>
      <ZUITextView>{texts.description}</ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" style={{ lineHeight: 16 }}>
        {texts.disclaimer}
      </ZUITextView>
    </View>
  );
  return (
    <>
      <ZUITextButton
        testID={testIDs.HOW_THIS_WORKS_BUTTON}
        containerStyle={{ alignSelf: 'center' }}
        onPress={open}
      >
        {how_this_works_cta}
      </ZUITextButton>
      <InfoModal
        isVisible={isOpen}
        caption={texts.caption}
        description={description}
        testID={testIDs.MODAL}
        onDismiss={() => setOpen(false)}
      />
    </>
  );
}
