import { type StyleProp, View, type ViewStyle } from 'react-native';

import { evalOpsList } from '@/forms-charts/form/criteria';
import { FormField } from '@/forms-charts/form/FormField';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { spacing } from '@/ui/theme/appTheme';

import type { DocumentField } from './documentForm';

interface DocumentFieldsProps {
  fields: readonly DocumentField[];
  onUploadingChange: (isUploading: boolean) => void;
  fieldStyle?: StyleProp<ViewStyle>;
}

export function DocumentFields({ fields, onUploadingChange, fieldStyle }: DocumentFieldsProps) {
  const { values } = useFormContext();
  return fields.map((descriptor, index) => {
    const { visible, disabled, selectField = 'addressProof', styles, ...field } = descriptor;
    if (visible && !evalOpsList(visible, values)) return null;
    const key = `upload_doc_${index}`;
    const isDisabled = Boolean(disabled && evalOpsList(disabled, values));
    if (field.component === 'select')
      return (
        <View key={key} style={[{ marginTop: spacing.m, marginHorizontal: spacing.l }, styles]}>
          <FormField disabled={isDisabled} {...field} />
        </View>
      );
    const upload = 'docType' in field && { type: values[selectField], onUploadingChange };
    return <FormField key={key} disabled={isDisabled} style={fieldStyle} {...upload} {...field} />;
  });
}
