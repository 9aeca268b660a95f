import { View } from 'react-native';

import { ic_edit } from '@/forms-charts/icons/ic_edit';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface ContactCardRowProps {
  data: {
    label: string;
    value?: string | null;
    /** What the pen does. */
    editText: string;
    onPress: () => void;
    testID: string;
  };
  showDivider: boolean;
}

export function ContactCardRow({ data, showDivider }: ContactCardRowProps) {
  const styles = useStyles();
  return (
    <>
      <View testID={data.testID} style={styles.row}>
        <View style={styles.texts}>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {data.label}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg">{data.value}</ZUITextView>
        </View>
        <ZUIIconButton
          icon={ic_edit}
          size={18}
          hitSlop={20}
          scale={0.8}
          showRipple={false}
          aria-label={data.editText}
          testID={testIds.EDIT_CONTACT}
          onPress={data.onPress}
        />
      </View>
      {showDivider && <ZUIDivider style={styles.divider} />}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  texts: { flex: 1, gap: spacing.s1 },
  divider: { marginHorizontal: spacing.s4 },
}));
