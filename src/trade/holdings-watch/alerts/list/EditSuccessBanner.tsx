import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { spacing } from '@/ui/theme/tokens';

const SHOWN_FOR = 4000;

/** Tells of the alert that has just been changed. */
export function EditSuccessBanner() {
  const navigation = useAppNavigation();
  const { updated_text } = useActTranslations().target_price_alert_screen;
  const { showEditSuccess: name } = useParams(ActRoutes.TARGET_PRICE_ALERT);
  const hide = useEffectEvent(() => navigation.setParams({ showEditSuccess: undefined }));
  useEffect(() => {
    if (!name) return;
    const timer = setTimeout(() => hide(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [name]);
  if (!name) return null;
  return (
    <Announced>
      <View style={{ margin: spacing.s4, marginBottom: 0 }}>
        <ZUIBanner type="success" showInfoIcon text={interpolate(updated_text, { name })} />
      </View>
    </Announced>
  );
}
