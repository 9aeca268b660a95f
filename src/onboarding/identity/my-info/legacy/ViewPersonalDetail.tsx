/*
 * Lists the customer's identity and address details in two sections, with an edit button beside
 * the first heading. useDetailTexts turns the raw record into labelled values, and the rows are
 * drawn from those. Pressing edit just calls the parent, which decides what happens next.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { type Detail, useDetailTexts } from '@/onboarding/identity/my-info/review/useDetailTexts';
import type { UserDetails } from '@/store/user/records';
import { TextButton } from '@/ui/press/TextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { RowWrapper } from './RowWrapper';
import { SectionHeader } from './SectionHeader';

interface ViewPersonalDetailProps {
  userDetails: UserDetails;
  onEdit: () => void;
}

/**
 * Details without data are left out, so no label stands above an empty value. The rows follow the
 * order in which the object lists its details. The label is the React key and so must be unique
 * within a group; the rest of a detail goes to RowWrapper as props.
 */
const rowsOf = (details: Record<string, Detail>) =>
  Object.values(details)
    .filter(({ data }) => data)
    .map((detail) => <RowWrapper key={detail.label} {...detail} />);

/**
 * The headings and the divider don't depend on the rows, so they stay even when a group has
 * nothing to show.
 */
export function ViewPersonalDetail({ userDetails, onEdit }: ViewPersonalDetailProps) {
  const texts = useTranslations().personal_detail_screen;
  const { colors } = useTheme();
  const { identity, address } = useDetailTexts(userDetails);
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <SectionHeader text1={texts.identity_caption} />
        <TextButton color={colors.B07} onPress={onEdit}>
          {texts.edit_cta}
        </TextButton>
      </View>
      {rowsOf(identity)}
      <ZUIDivider />
      <SectionHeader text1={texts.residential_address_caption} />
      {rowsOf(address)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.s },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
