import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ic_coachmark_pointer as Pointer } from './ic_coachmark_pointer';
import { NEW_CATEGORY_COACHMARK as testIds } from './testIds';

const KEY = STORAGE_KEYS.SET_MP_NEW_CATEGORY_COACHMARK_SHOWN;

interface NewCategoryCoachMarkProps {
  containerStyle?: StyleProp<ViewStyle>;
  coachMarkPointerStyle?: StyleProp<ViewStyle>;
}

/** Explains the categories on the first visit, and never again. */
export function NewCategoryCoachMark({
  containerStyle,
  coachMarkPointerStyle,
}: NewCategoryCoachMarkProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { general, select_portfolio } = useTranslations();
  const [isShown, setShown] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setShown(!keyValueStorage.getBoolean(KEY));
      keyValueStorage.setBoolean(KEY, true);
    }, []),
  );
  if (!isShown) return null;

  const close = () => {
    keyValueStorage.setBoolean(KEY, true);
    setShown(false);
  };
  return (
    <View testID={testIds.CONTAINER} style={[styles.bubble, containerStyle]}>
      <View style={[styles.pointer, coachMarkPointerStyle]}>
        <Pointer color={colors.materialOnSurface} />
      </View>
      <TextView variant="Label-Bolder-Md" testID={testIds.COACHMARK_TEXT} style={styles.text}>
        {select_portfolio.coachmark_text}
      </TextView>
      <ZUIIconButton
        aria-label={general.close_cta}
        icon={Cancel}
        size={12}
        iconColor={colors.materialSurface}
        testID={testIds.CLOSE_ICON}
        onPress={close}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  bubble: {
    position: 'absolute',
    zIndex: 10,
    maxWidth: '75%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: 6,
    backgroundColor: colors.materialOnSurface,
  },
  pointer: { position: 'absolute' },
  // White in the light theme; the bubble turns pale in the dark one.
  text: { flexShrink: 1, color: colors.materialSurface },
}));
