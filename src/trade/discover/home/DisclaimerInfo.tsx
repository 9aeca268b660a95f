/*
 * Renders a text button and the modal it opens, tied together by one local flag. The button sets
 * the flag and the modal's dismissal clears it, so nothing outside has to know whether the modal
 * is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  DISCLAIMER_VIEW: 'DISCLAIMER_VIEW',
  DISCLAIMER_BTN: 'DISCLAIMER_BTN',
  DISCLAIMER_MODAL: 'DISCLAIMER_MODAL',
});

/** Closes a market's tab. */
export function DisclaimerInfo() {
  const styles = useStyles();
  const { disclaimer_text } = useActTranslations().discover_screen;
  // Starts closed and is lost when the component unmounts, so a tab that is mounted anew begins
  // with the modal closed. The modal stays in the tree throughout and follows this flag through
  // its prop.
  const [isVisible, setVisible] = useState(false);
  return (
    <View testID={testIds.DISCLAIMER_VIEW} style={styles.view}>
      <ZUITextButton
        textVariant="Caption1-Reg"
        testID={testIds.DISCLAIMER_BTN}
        containerStyle={styles.button}
        onPress={() => setVisible(true)}
      >
        {disclaimer_text}
      </ZUITextButton>
      <InfoModal
        type="discover_disclaimer"
        isVisible={isVisible}
        testID={testIds.DISCLAIMER_MODAL}
        onDismiss={() => setVisible(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  view: { paddingVertical: spacing.s8 },
  button: { alignSelf: 'center' },
}));
