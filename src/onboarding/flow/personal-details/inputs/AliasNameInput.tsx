import { useState } from 'react';

import {
  TextInputAdapter,
  type TextInputAdapterProps,
} from '@/forms-charts/form/adapters/TextInputAdapter';
import { Plus } from '@/forms-charts/icons/Plus';
import { useTranslations } from '@/localisation/context';
import { TextButton } from '@/ui/press/TextButton';
import { spacing } from '@/ui/theme/appTheme';

type AliasNameInputProps = Pick<
  TextInputAdapterProps,
  'value' | 'error' | 'disabled' | 'onBlur' | 'theme' | 'testID'
> & { onChange: (alias: string) => void };

/** Few have an alias: the field opens on request. */
export function AliasNameInput({
  value,
  onChange,
  theme = 'light',
  ...field
}: AliasNameInputProps) {
  const { general, personal_detail_screen: texts, forms } = useTranslations();
  const [isOpen, setOpen] = useState(Boolean(value));
  if (!isOpen && !value) {
    return (
      <TextButton icon={Plus} textVariant="subtitle2" color="BT.6" onPress={() => setOpen(true)}>
        {texts.add_alias_button_cta}
      </TextButton>
    );
  }
  const label = forms.labels.personal_detail_screen.alias_name_optional_text;
  const remove = () => {
    onChange('');
    setOpen(false);
  };
  return (
    <>
      <TextInputAdapter
        {...field}
        theme={theme}
        label={label}
        placeholder={label}
        value={value}
        onChange={onChange}
      />
      <TextButton
        textVariant="button1"
        color="BT.6"
        style={{ marginTop: spacing.xxs }}
        onPress={remove}
      >
        {general.remove_cta}
      </TextButton>
    </>
  );
}
