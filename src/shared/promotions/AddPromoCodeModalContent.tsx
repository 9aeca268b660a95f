import { View } from 'react-native';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import type { PromoCodeEntry } from './useAddPromoCode';

interface AddPromoCodeModalContentProps {
  code: string;
  promo: PromoCodeEntry;
  onChange: (code: string) => void;
}

export function AddPromoCodeModalContent({ code, promo, onChange }: AddPromoCodeModalContentProps) {
  const styles = useStyles();
  const texts = useTranslations().add_promo_code;
  const error = promo.errorApplyCode || promo.errorVerifyCode;
  const isBusy = promo.isVerifyingPromoCode || promo.isApplyingPromoCode;
  const verify = () => {
    promo.setErrorVerifyCode('');
    promo.setErrorApplyCode('');
    promo.verifyPromoCode(code);
  };
  return (
    <View testID={testIds.AddPromoCodeModalContent} style={styles.content}>
      <ZUITextView role="heading" variant="Price4-Reg" color="B01">
        {texts.title_text}
      </ZUITextView>
      <ZUIFormTextInput
        label={texts.input_label}
        placeholder={texts.placeholder_text}
        value={code}
        // An answer must belong to the code that is shown.
        editable={!isBusy}
        autoCapitalize="characters"
        autoCorrect={false}
        state={error ? 'error' : 'default'}
        infoMessage={error}
        RightComponent={
          <ZUITextButton
            size="small"
            disabled={code === '' || isBusy}
            showLoader={promo.isVerifyingPromoCode}
            containerStyle={styles.verify}
            onPress={verify}
          >
            {texts.verify_cta}
          </ZUITextButton>
        }
        onChange={onChange}
      />
      {promo.isVerifyCodeSuccess && !error && (
        <Announced>
          <View style={styles.verified}>
            <ZUITextView variant="Caption1-Reg" color="GR02" style={styles.message}>
              {promo.verifyPromoSuccessMessage}
            </ZUITextView>
            <ZUIIcon source={CheckFilled} size={16} color="GR02" />
          </View>
        </Announced>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s3 },
  verify: { alignSelf: 'center', marginRight: spacing.s3 },
  verified: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  message: { flexShrink: 1 },
}));
