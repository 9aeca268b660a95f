import { View } from 'react-native';

import { ic_minus, ic_plus } from '@/forms-charts/icons/counterIcons';
import { useTranslations } from '@/localisation/context';
import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { EditForecastTestIDs } from '@/wealth/information/forecast/testIds';

const MIN_YEARS = 1;
/** As far as the rates reach. */
const MAX_YEARS = 30;

const button = { size: 30, hitSlop: 8, throttleTime: 0 };

interface DurationCounterProps {
  years: number;
  onChange: (years: number) => void;
}

export function DurationCounter({ years, onChange }: DurationCounterProps) {
  const texts = useTranslations().forecast_screen;
  const { formatYears } = useForecastFormats();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
      <ZUIIconButton
        {...button}
        icon={ic_minus}
        aria-label={texts.shorter_cta}
        disabled={years <= MIN_YEARS}
        testID={EditForecastTestIDs.DURATION_MINUS}
        onPress={() => onChange(years - 1)}
      />
      <Announced onlyChanges>
        <ZUITextView variant="Price5-Reg">{formatYears(years)}</ZUITextView>
      </Announced>
      <ZUIIconButton
        {...button}
        icon={ic_plus}
        aria-label={texts.longer_cta}
        disabled={years >= MAX_YEARS}
        testID={EditForecastTestIDs.DURATION_PLUS}
        onPress={() => onChange(years + 1)}
      />
    </View>
  );
}
