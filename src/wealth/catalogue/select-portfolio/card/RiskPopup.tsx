import { View } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { RiskRatingData } from '@/wealth/catalogue/store/records';

interface RiskPopupProps {
  data: RiskRatingData;
  visible: boolean;
  onDismiss: () => void;
}

/** What each risk rating means. */
export function RiskPopup({ data, visible, onDismiss }: RiskPopupProps) {
  const styles = useStyles();
  return (
    <InfoPopup visible={visible} caption={data.title} onDismiss={onDismiss}>
      <ZUITextView color="B03">{data.description}</ZUITextView>
      <View style={styles.list}>
        {data.ratings.map(({ rating, title, description, imgUrl }) => (
          <View key={rating} style={styles.row}>
            <AppImage source={{ uri: imgUrl }} contentFit="contain" style={styles.picture} />
            <View style={styles.text}>
              <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
              <ZUITextView variant="Caption1-Reg" color="B03">
                {description}
              </ZUITextView>
            </View>
          </View>
        ))}
      </View>
    </InfoPopup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s4, marginTop: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  picture: { width: 28, height: 28 },
  text: { flex: 1 },
}));
