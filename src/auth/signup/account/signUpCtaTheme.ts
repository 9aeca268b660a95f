import { ProductEnum } from '@/constants/products';
import type { AppButtonProps } from '@/ui/press/AppButton';
import type { ColorName } from '@/ui/theme/tokens';

interface SignUpCtaTheme {
  loginButtonColor: ColorName;
  signupButtonType: AppButtonProps['type'];
  emailButtonType: AppButtonProps['type'];
  existingAccountTextColor: ColorName;
}

const themes: Partial<Record<ProductEnum, SignUpCtaTheme>> = {
  [ProductEnum.ACTIVE_TRADING]: {
    loginButtonColor: 'B07',
    signupButtonType: 'at-primary',
    emailButtonType: 'at-primary',
    existingAccountTextColor: 'B02',
  },
  [ProductEnum.WEALTH]: {
    loginButtonColor: 'B07',
    signupButtonType: 'primary',
    emailButtonType: 'primary',
    existingAccountTextColor: 'B03',
  },
};

/** How the sign-up of a product looks. Accounts are created for these two only. */
export const signUpCtaTheme = (product: ProductEnum) => themes[product];
