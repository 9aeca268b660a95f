import { useState } from 'react';
import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { bankCardTestIDs as ids } from './testIds';

const KEY = STORAGE_KEYS.HAS_SEEN_BANK_VERIFIED_COACHMARK;

/** Explains the mark of a verified account, until it is closed for good. */
export function VerifiedCoachMark() {
  const styles = useStyles();
  const { general, bank_accounts } = useTranslations();
  const [isShown, setShown] = useState(() => !keyValueStorage.getBoolean(KEY));
  if (!isShown) return null;
  const close = () => {
    keyValueStorage.setBoolean(KEY, true);
    setShown(false);
  };
  return (
    <View testID={ids.COACHMARK_CONTAINER} style={styles.bubble}>
      <View style={styles.pointer} />
      <TextView variant="Body-Regular-Sm" style={styles.text}>
        {bank_accounts.verified_coachmark_text}
      </TextView>
      <ZUIIconButton
        aria-label={general.close_cta}
        icon={Cancel}
        size={16}
        hitSlop={14}
        iconColor="materialSurface"
        testID={ids.COACHMARK_CLOSE_BUTTON}
        onPress={close}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    margin: spacing.s3,
    marginTop: 0,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.materialOnSurface,
  },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 56,
    width: 12,
    height: 12,
    backgroundColor: colors.materialOnSurface,
    transform: [{ rotate: '45deg' }],
  },
  // White in the light theme; the bubble turns pale in the dark one.
  text: { flex: 1, color: colors.materialSurface },
}));
