import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { CategoryDesclaimer } from '@/wealth/catalogue/select-portfolio/CategoryDesclaimer';
import type { SubCategory } from '@/wealth/catalogue/store/records';

interface SubCategoryHeaderReskinProps {
  data: SubCategory;
  style?: StyleProp<ViewStyle>;
}

/** Names a group of portfolios inside a category. */
export function SubCategoryHeaderReskin({
  data: { title, tags = [], meta = {}, advisoryDisclaimerDetails },
  style,
}: SubCategoryHeaderReskinProps) {
  const styles = useStyles();
  const [[caption, logo] = []] = Object.entries(meta);
  const isFollowed = Boolean(caption) || advisoryDisclaimerDetails !== undefined;
  return (
    <View style={style}>
      <View style={[styles.title, isFollowed && styles.followed]}>
        <ZUITextView role="heading" variant="Hline2-Wide">
          {title}
        </ZUITextView>
        {tags.map(({ label, bgColor, color }) => (
          <ZUITextView
            key={label}
            upperCase
            variant="Label4-Wide"
            color="W01"
            testID={addPrefixToID(`tag_${label.toLowerCase()}`)}
            style={[styles.chip, { backgroundColor: bgColor }, color ? { color } : undefined]}
          >
            {label}
          </ZUITextView>
        ))}
      </View>
      {Boolean(caption) && (
        <View style={styles.meta}>
          <ZUITextView variant="Caption2-Semi" color="B03">
            {caption}
          </ZUITextView>
          <AppImage source={{ uri: logo }} contentFit="contain" style={styles.logo} />
        </View>
      )}
      <CategoryDesclaimer advisoryDisclaimerDetails={advisoryDisclaimerDetails} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s1,
    marginTop: spacing.s4,
    marginBottom: spacing.s4,
  },
  followed: { marginBottom: spacing.s2 },
  chip: { alignSelf: 'center', padding: spacing.s1, borderRadius: 2, overflow: 'hidden' },
  meta: {
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: spacing.s4,
    marginBottom: spacing.s2,
  },
  logo: { width: 68, height: 8, marginLeft: spacing.s2 },
}));
