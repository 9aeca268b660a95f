import { View } from 'react-native';

import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as chartLineUp } from '@/forms-charts/icons/phosphor/chart-line-up';
import { regular as coins } from '@/forms-charts/icons/phosphor/coins';
import { regular as tag } from '@/forms-charts/icons/phosphor/tag';
import { useActTranslations } from '@/localisation/context';
import { AutoInvestDrawing } from '@/trade/orders/recurring/AutoInvestDrawing';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ICONS = [chartLineUp, tag, coins].map((outline) => createIcon(outline, phosphor));

/** The picture and the three reasons to buy regularly. */
export function WhyAutoInvest({ testID }: { testID?: string }) {
  const styles = useStyles();
  const texts = useActTranslations().auto_invest_empty_screen;
  return (
    <View testID={testID} style={styles.section}>
      <View style={styles.picture}>
        <AutoInvestDrawing />
      </View>
      <ZUITextView upperCase role="heading" variant="Label1-Wide">
        {texts.why_auto_invest_caption}
      </ZUITextView>
      {ICONS.map((icon, index) => {
        const title = texts.auto_invest_features[index];
        return title && <Row key={title} item={{ icon, title }} />;
      })}
    </View>
  );
}

function Row({ item }: { item: { icon: IconComponent; title: string } }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <ZUIIcon source={item.icon} size={24} color="B01" />
      <ZUITextView variant="Body2-Reg" style={styles.title}>
        {item.title}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s3 },
  picture: { alignItems: 'center', marginBottom: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  title: { flex: 1 },
}));
