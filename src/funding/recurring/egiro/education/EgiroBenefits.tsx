import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { Fast } from '@/forms-charts/icons/Fast';
import { ShieldUserFilled } from '@/forms-charts/icons/ShieldUserFilled';
import { FactRow } from '@/funding/recurring/egiro/FactRow';
import { useTranslations } from '@/localisation/context';
import { Tile } from '@/ui/surfaces/Tile';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

export function EgiroBenefits({ style }: { style?: StyleProp<ViewStyle> }) {
  const { spacing } = useTheme();
  const { instant_deposits_caption_text, why_egiro_section: texts } =
    useTranslations().egiro_education_screen;
  const groups = [
    {
      title: texts.faster_deposits_title_text,
      facts: [
        {
          icon: Fast,
          title: texts.instant_title_text,
          description: texts.instant_description_text,
        },
      ],
    },
    {
      title: texts.secured_trusted_title_text,
      facts: [
        {
          icon: ShieldUserFilled,
          title: texts.data_safe_title_text,
          description: texts.data_safe_description_text,
        },
        {
          icon: CheckCircle,
          title: texts.you_are_in_control_title_text,
          description: texts.you_are_in_control_description_text,
        },
      ],
    },
  ];
  return (
    <View style={style}>
      <View>
        <TextView variant="Label-Regular-Lg" color="materialOnSurfaceVariant">
          {instant_deposits_caption_text}
        </TextView>
        <TextView variant="Headline-Bolder-Md" role="heading">
          {texts.why_egiro_title_text}
        </TextView>
      </View>
      {groups.map(({ title, facts }) => (
        <View key={title} style={{ gap: spacing.s2 }}>
          <TextView variant="Body-Bolder-Lg">{title}</TextView>
          {facts.map((fact) => (
            <Tile key={fact.title}>
              <FactRow {...fact} />
            </Tile>
          ))}
        </View>
      ))}
    </View>
  );
}
