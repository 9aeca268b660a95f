import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { UCITS_DURATION } from '@/trade/security/chart/constants';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** Above the funds, whose chips would else read as the change of the day. */
export function UcitsColumnLabels() {
  const { name_label, figures_label } = useActTranslations().ucits_screen;
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      {[name_label, interpolate(figures_label, { years: UCITS_DURATION })].map((label) => (
        <ZUITextView key={label} variant="Caption1-Reg" color="B03">
          {label}
        </ZUITextView>
      ))}
    </View>
  );
}
