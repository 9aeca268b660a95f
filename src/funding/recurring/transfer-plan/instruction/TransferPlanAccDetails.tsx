import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { FAQ_BASEURL } from '@/constants/links';
import { transferPlanAccDetailsTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { formatAmountValue } from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { BulletList } from '@/ui/text/BulletList';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DataItem } from './DataItem';

interface TransferPlanAccDetailsProps {
  currency: Currency;
  totalAmount: number;
  vaNumbers: readonly { accountNumber?: string; currency: string }[];
  /** The numbers are on their way. */
  isLoading: boolean;
  /** The codes of all portfolios that get some of it. */
  reference: string;
  /** For when the currency's account number is missing. */
  onRetry: () => void;
}

const BANK_FIELDS = [
  'RECIPIENT_NAME',
  'BANK_NAME',
  'BANK_CODE',
  'BRANCH_CODE',
  'SWIFT_CODE',
] as const;

/** Where the money goes. The account number is the customer's own, which is how we know whose transfer it is. */
export function TransferPlanAccDetails({
  currency,
  totalAmount,
  vaNumbers,
  isLoading,
  reference,
  onRetry,
}: TransferPlanAccDetailsProps) {
  const styles = useStyles();
  const { appCountry, appLanguage, countryConstants, strings } = useLocale();
  const texts = strings.transfer_instructions_screen;
  const bank = countryConstants.OVRA_BANK_DETAILS;
  const accountNumber = vaNumbers.find((one) => one.currency === currency)?.accountNumber;
  const quiet = { variant: 'Body-Regular-Sm', color: 'materialOnSurfaceVariant' } as const;
  return (
    <>
      <View>
        <TextView role="heading" variant="Body-Bolder-Lg" testID={testIDs.ACCOUNT_DETAILS_CAPTION}>
          {texts.account_details_caption}
        </TextView>
        <TextView {...quiet} testID={testIDs.RECIPIENT_ACCOUNT_DETAILS_TEXT}>
          {interpolate(texts.recipient_text, { currency })}
        </TextView>
      </View>
      <View style={styles.number} testID={testIDs.ACCOUNT_NUMBER_CONTAINER}>
        {accountNumber ? (
          <DataItem label={texts.account_number_text} value={accountNumber} />
        ) : isLoading ? (
          <Loader />
        ) : (
          <LoadFailed compact onRetry={onRetry} />
        )}
      </View>
      <View style={styles.rows}>
        <DataItem
          label={`${texts.amount_text} (${currency})`}
          value={formatAmountValue(totalAmount)}
        />
        {reference !== '' && (
          <DataItem
            label={strings.brand_refresh.add_funds_method.reference_code_label_text}
            value={reference}
          />
        )}
        {bank &&
          BANK_FIELDS.map((field) => (
            <DataItem key={field} label={texts.bank_fields[field]} value={bank[field]} />
          ))}
      </View>
      <BulletList {...quiet} lines={texts.notes} lineTestID={testIDs.NOTE_POINT_CONTAINER} />
      <ZUITextButton
        role="link"
        labelStyle={styles.link}
        onPress={() => openURL(FAQ_BASEURL[appCountry][appLanguage])}
      >
        {texts.help_cta}
      </ZUITextButton>
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  number: { padding: spacing.s3, borderRadius: 8, backgroundColor: colors.primaryContainerLow },
  rows: { paddingHorizontal: spacing.s3, gap: spacing.s4 },
  link: { textDecorationLine: 'underline' },
}));
