import { useState } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { TrashFilled } from '@/forms-charts/icons/TrashFilled';
import { DateInput } from '@/forms-charts/inputs/DateInput';
import { useTranslations } from '@/localisation/context';
import { useRunningUploads } from '@/shared/documents/useRunningUploads';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { DeleteChildPopup } from './DeleteChildPopup';
import { KidsImageUpload } from './KidsImageUpload';
import { testIDs } from './testIds';
import { useChildForm } from './useChildForm';
import { useLeaveQuestion } from './useLeaveQuestion';

/** A child's name, birthday and photo. */
export function AddChildContainer() {
  const params = useParams(Routes.ADD_CHILD_SCREEN);
  const styles = useStyles();
  const { spacing } = useTheme();
  const { add_child_screen: texts, confirm_delete_modal } = useTranslations().kids_portfolio;
  const { child, form, change, dateError, ...saving } = useChildForm(params);
  const { isUploading, onUploadingChange } = useRunningUploads();
  const { onBack, question } = useLeaveQuestion(saving.hasChanges);
  const [isDeleting, askToDelete, keep] = useBooleanState();
  const [isDateLeft, setDateLeft] = useState(false);
  const [today] = useState(() => new Date());

  const renderProfileDelete = () => (
    <AnimatedRipple
      borderless
      centreRipple
      role="button"
      aria-label={confirm_delete_modal.modal_header_text}
      variant="light"
      hitSlop={10}
      disabled={saving.isSubmitting}
      testID={testIDs.DELETE_CTA}
      style={styles.delete}
      onPress={askToDelete}
    >
      <ZUIIcon source={TrashFilled} size={spacing.s6} color="R02" />
    </AnimatedRipple>
  );

  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.WEALTH}
      title={child ? texts.page_title_edit : texts.page_title}
      testID={testIDs.CONTAINER}
      onBackPress={onBack}
    >
      <View style={styles.form}>
        <KidsImageUpload
          value={form.photo}
          disabled={saving.isSubmitting}
          onChange={(photo) => change({ photo })}
          onUploadingChange={onUploadingChange}
        />
        {child && renderProfileDelete()}
        <ZUIFormTextInput
          label={texts.name_input_cta}
          placeholder={texts.name_placeholder_text}
          value={form.name}
          disabled={saving.isSubmitting}
          testID={testIDs.NAME_TEXT_INPUT}
          onChange={(name) => change({ name })}
        />
        <DateInput
          label={texts.date_input_cta}
          placeholder={texts.date_input_placeholder_text}
          value={form.birthday}
          error={isDateLeft && dateError}
          maxDate={today}
          disabled={saving.isSubmitting}
          testID={testIDs.DOB_INPUT}
          onChange={(birthday) => change({ birthday })}
          onBlur={() => setDateLeft(true)}
        />
        <View style={styles.footer}>
          <ZUIButton
            uppercase
            disabled={!saving.canSave || isUploading}
            showLoader={saving.isSubmitting}
            testID={testIDs.ADD_CTA}
            onPress={saving.handleNextNavigation}
          >
            {child ? texts.save_cta : texts.add_child_cta}
          </ZUIButton>
        </View>
      </View>
      {question}
      {child && <DeleteChildPopup isVisible={isDeleting} child={child} onClose={keep} />}
    </AnimatedBarWrapper>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { flex: 1, gap: spacing.s6, paddingVertical: spacing.s6, paddingHorizontal: spacing.s4 },
  delete: { position: 'absolute', top: spacing.s6, right: spacing.s4 },
  footer: { marginTop: 'auto', paddingTop: spacing.s6 },
}));
