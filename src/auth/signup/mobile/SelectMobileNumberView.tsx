import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { CountryItem } from '@/app/init/store/countrySelectors';
import { signUpApi } from '@/auth/store/signUpApi';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics, logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { networkStatus } from '@/services/network';
import { useAppDispatch } from '@/store/hooks';
import type { KycDetails, MobileDetails } from '@/store/user/records';
import { updateMobileDetailsInStore } from '@/store/user/slice';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUIBaseDropdown } from '@/ui/fields/ZUIBaseDropdown';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { mobileAnalytics } from './analytics';
import { CountryCodePicker } from './CountryCodePicker';
import { divideCountries, formatPhone, isMobileNumber, withPlus } from './phone';
import { SelectMobileNumberTestIds as ids } from './testIds';

export interface MobileParams {
  /** The number is corrected, not entered for the first time. */
  isEditNumber: boolean;
}

interface SelectMobileNumberViewProps extends StepProps<MobileParams> {
  insets: EdgeInsets;
  /** With its plus. */
  countryPhone: string;
  countryName: string;
  countryCodesLocalized: readonly CountryItem[];
  allTopCountries?: readonly Pick<CountryItem, 'code'>[];
  selectKycDetails: { kycDetails: KycDetails };
  userMobilDetails?: MobileDetails;
}

/** What the form begins with: a verified number, else the one entered last. */
function getStart({
  countryPhone,
  selectKycDetails: { kycDetails },
  userMobilDetails: details,
}: SelectMobileNumberViewProps) {
  const { mobileVerified, mobileCountryCode, mobileNumber } = kycDetails;
  if (mobileVerified && mobileCountryCode && mobileNumber)
    return { phone: withPlus(mobileCountryCode), mobile: mobileNumber };
  const code = details?.mobileCountryCode;
  return { phone: code ? withPlus(code) : countryPhone, mobile: details?.mobileNumber ?? '' };
}

export function SelectMobileNumberView(props: SelectMobileNumberViewProps) {
  const { route, footer: Footer, navigateToKYCScreen, insets } = props;
  const dispatch = useAppDispatch();
  const { errors, select_mobile_number_screen: texts } = useTranslations();
  const styles = useStyles();
  // Later changes of the store don't overwrite what is being typed.
  const [start] = useState(() => getStart(props));
  const [countries] = useState(() =>
    divideCountries(props.allTopCountries, props.countryCodesLocalized),
  );
  const [countryPhone, setCountryPhone] = useState(start.phone);
  const [countryName, setCountryName] = useState(props.countryName);
  const [mobile, setMobile] = useState(start.mobile);
  const [message, setMessage] = useState('');
  const [isPickerOpen, setPickerOpen] = useState(false);
  const isSending = useRef(false);
  const mobileError = !isMobileNumber(mobile);
  const isEditNumber = route.params?.isEditNumber ?? false;

  useEffect(() => {
    const { EDIT_MOBILE_SCREEN_LOAD, VERIFY_MOBILE_SCREEN_LOAD } = mobileAnalytics;
    logAnalyticsScreenView('Verify Mobile');
    logAnalytics(isEditNumber ? EDIT_MOBILE_SCREEN_LOAD : VERIFY_MOBILE_SCREEN_LOAD);
  }, [isEditNumber]);

  const change = (text: string) => {
    const digits = text.replace(/[\s-]/g, '');
    setMobile(digits);
    setMessage('');
  };
  const sendCode = () => {
    if (isSending.current || !networkStatus.getNetworkStatus()) return;
    isSending.current = true;
    setMessage('');
    const details = { mobileCountryCode: countryPhone, mobileNumber: mobile };
    dispatch(
      signUpApi.generateMobileOtp(
        { phone: formatPhone(details) },
        (reply) => {
          if (reply?.data) {
            setMessage(reply.data.message);
            return;
          }
          dispatch(updateMobileDetailsInStore(details));
          navigateToKYCScreen();
        },
        (_, text = errors.unknown_error_text) => setMessage(text),
        { onFinish: () => (isSending.current = false) },
      ),
    );
  };

  return (
    <View testID={ids.SELECT_MOBILE_NUMBER} style={styles.screen}>
      <KeyboardHandledScrollView
        testID={ids.SELECT_MOBILE_NUMBER_CONTAINER}
        contentContainerStyle={[styles.page, { paddingBottom: insets.bottom }]}
      >
        <ZUITextView role="heading" variant="Price3-Reg">
          {texts.title_text}
        </ZUITextView>
        <ZUITextView color="B03" style={styles.description}>
          {texts.description_text}
        </ZUITextView>
        <View style={styles.fields}>
          <View testID={ids.COUNTRY_CODE_BUTTON}>
            <ZUIBaseDropdown
              label={texts.country_code_label}
              value={countryPhone}
              testID={ids.COUNTRY_CODE}
              isExpanded={isPickerOpen}
              dismissKeyboardOnPress
              onDropDownPress={() => setPickerOpen(true)}
            />
          </View>
          <ZUITextInput
            label={texts.mobile_number_label}
            value={mobile}
            inputMode="tel"
            autoComplete="tel-national"
            testID={ids.MOBILE}
            state={message ? 'error' : 'default'}
            containerStyle={styles.number}
            onChange={change}
            onBlur={() => {
              if (mobile && mobileError) setMessage(texts.mobile_number_error_text);
            }}
          />
        </View>
        <FieldInfo id={ids.ERROR_MESSAGE} state="error" variant="Caption1-Reg">
          {message}
        </FieldInfo>
      </KeyboardHandledScrollView>
      <Footer primaryText={texts.send_code_cta} disabled={mobileError} onPrimarySubmit={sendCode} />
      <CountryCodePicker
        {...countries}
        isVisible={isPickerOpen}
        countryName={countryName}
        onDismiss={() => setPickerOpen(false)}
        onSelect={({ label, phone_code: code = '' }) => {
          setCountryName(label);
          setCountryPhone(`+${code}`);
        }}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  screen: { flex: 1 },
  page: { padding: spacing.s6 },
  description: { marginTop: spacing.s2, marginBottom: spacing.s6 },
  fields: { flexDirection: 'row', gap: spacing.s3 },
  number: { flex: 1 },
}));
