import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { handleInAppUpdateClick } from '@/services/appUpdate';
import { Siren } from '@/services/storeVersion';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { deviceUtils } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

import { ic_in_app_update } from './ic_in_app_update';

/** Offers the newer version that Apple's store has. Android's store offers its own by itself. */
export function InAppUpdateHeaderNotification() {
  const styles = useStyles();
  const { country } = useProductAndCountry();
  const { notifications_screen, force_update_popup } = useTranslations();
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    if (!deviceUtils.isIOS) return;
    void Siren.checkIOSVersion(country).then((found) =>
      setAvailable(found?.updateAvailable ?? false),
    );
  }, [country]);
  if (!isAvailable) return null;
  return (
    <View role="listitem" style={styles.notice}>
      <ZUIIcon source={ic_in_app_update} size={16} />
      <ZUITextView variant="Caption1-Semi" style={styles.text}>
        {notifications_screen.update_text}
      </ZUITextView>
      <ZUITextButton size="small" onPress={handleInAppUpdateClick}>
        {force_update_popup.update_now_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginBottom: spacing.s6,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  text: { flex: 1 },
}));
