import { View } from 'react-native';

import { useCodeOfLink } from '@/auth/signup/promo/useBroughtCode';
import { usePromoCheck } from '@/auth/signup/promo/usePromoCheck';
import {
  TextInputAdapter,
  type TextInputAdapterProps,
} from '@/forms-charts/form/adapters/TextInputAdapter';
import { useFormContext } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

/** The field `promoCode`. Sets `isValidPromoCode` once the server has confirmed what it holds. */
export function PromoCodeInput({ value = '', onChange, ...props }: TextInputAdapterProps) {
  const { setValues } = useFormContext();
  const { createAccount, errors } = useTranslations();
  const { colors } = useTheme();
  const code = value.trim();
  const checked = usePromoCheck(code, (isValidPromoCode) => setValues({ isValidPromoCode }));
  const change = (text: string) => {
    // With a blank behind it, it is the same code, which isn't checked again.
    if (text.trim() !== code) setValues({ isValidPromoCode: false });
    onChange?.(text);
  };
  useCodeOfLink(change);
  const isWrong = code !== '' && checked?.isValid === false;
  return (
    <View>
      <TextInputAdapter
        autoCapitalize="characters"
        autoCorrect={false}
        {...props}
        value={value}
        showLoader={code !== '' && !checked}
        error={isWrong ? (checked.message ?? errors.unknown_error_text) : undefined}
        onChange={change}
      />
      {code !== '' && checked?.isValid && (
        <Announced>
          <AppText variant="caption2" color={colors.GR02}>
            {checked.message ?? createAccount.codeSuccessMsg}
          </AppText>
        </Announced>
      )}
    </View>
  );
}
