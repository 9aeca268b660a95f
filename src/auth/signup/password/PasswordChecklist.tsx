import { View } from 'react-native';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as pending } from '@/forms-charts/icons/phosphor/circle';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { checkPasswordValidation, type PasswordRules } from './checkPasswordValidation';

const Pending = createIcon(pending, phosphor);

const testIds = addPackage({
  PASSWORD_VALIDATION_CONTAINER: 'packages_validation_container',
  MIN_CHAR_TEXT: 'min_char_text',
  NUMBER_TEXT: 'number_text',
  UPPER_CASE_TEXT: 'upper_case_text',
  LOWER_CASE_TEXT: 'lower_case_text',
  SPECIAL_CHAR_TEXT: 'special_char_text',
});

const idOfRule: Record<keyof PasswordRules, string> = {
  hasMinLength: testIds.MIN_CHAR_TEXT,
  hasNumber: testIds.NUMBER_TEXT,
  hasUpperCaseChar: testIds.UPPER_CASE_TEXT,
  hasLowerCaseChar: testIds.LOWER_CASE_TEXT,
  hasSpecialChar: testIds.SPECIAL_CHAR_TEXT,
};

/** The rules of a new password, each ticked as soon as it is kept. */
export function PasswordChecklist({ password }: { password?: string }) {
  const { password_validation: entries } = useTranslations();
  const styles = useStyles();
  const kept = checkPasswordValidation(password);
  return (
    <View role="list" testID={testIds.PASSWORD_VALIDATION_CONTAINER} style={styles.list}>
      {entries.map(({ key, title }) => {
        const rule = key as keyof PasswordRules;
        const isKept = kept[rule] ?? false;
        const color = isKept ? 'GR02' : 'B03';
        return (
          <View key={key} role="listitem" style={styles.rule}>
            <ZUIIcon source={isKept ? CheckCircleFilled : Pending} size={16} color={color} />
            <ZUITextView testID={idOfRule[rule]} variant="Caption1-Reg" color={color}>
              {title}
            </ZUITextView>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s4,
    rowGap: spacing.s1,
    marginTop: spacing.s2,
  },
  rule: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
