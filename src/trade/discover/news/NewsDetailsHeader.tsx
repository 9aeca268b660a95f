import { type StyleProp, View, type ViewStyle } from 'react-native';

import { StockChip } from '@/trade/security/components/StockChip';
import type { Security } from '@/trade/security/store/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { newsDetailsHeaderTestIds as testIds } from './testIds';

interface NewsDetailsHeaderProps {
  title: string;
  publishedDate: string;
  author?: string;
  relatedStock?: Security;
  onTickerPress: (stock: Security) => void;
  style?: StyleProp<ViewStyle>;
}

export function NewsDetailsHeader({
  title,
  publishedDate,
  author,
  relatedStock,
  onTickerPress,
  style,
}: NewsDetailsHeaderProps) {
  const styles = useStyles();
  return (
    <View testID={testIds.CONTAINER} style={[styles.header, style]}>
      <ZUITextView role="heading" variant="Price2-Reg" color="B01" testID={testIds.TITLE}>
        {title}
      </ZUITextView>
      {relatedStock && (
        <StockChip
          tickerDetails={relatedStock}
          testID={testIds.RELATED_STOCK}
          onPress={() => onTickerPress(relatedStock)}
        />
      )}
      <View style={styles.byline}>
        <ZUITextView variant="Caption2-Reg" color="B03" testID={testIds.PUBLISHED_DATE}>
          {author ? `${publishedDate}. ` : publishedDate}
        </ZUITextView>
        <ZUITextView variant="Caption2-Reg" color="B03" testID={testIds.AUTHOR}>
          {author}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { gap: spacing.s3 },
  byline: { flexDirection: 'row', flexWrap: 'wrap' },
}));
