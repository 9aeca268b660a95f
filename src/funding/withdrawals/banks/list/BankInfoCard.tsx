import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ShieldCheckFilled } from '@/forms-charts/icons/ShieldCheckFilled';
import { BankImage } from '@/funding/add-funds/method/BankImage';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { SRSTag } from '@/shared/portfolios/SRSTag';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

export const testIds = addPackage({
  BANK_INFO_CARD: 'bank_info_card',
  EDIT_CTA: 'edit_cta',
  DELETE_CTA: 'delete_cta',
  BANK_NAME: 'bank_name',
  INFO_TITLE: 'info_title',
  INFO_VALUE: 'info_value',
  ACC_NUMBER: 'acc_number',
  SRS_ACC_NUMBER: 'srs_acc_number',
  ACC_HOLDER: 'acc_holder',
  SWIFT_CODE: 'swift_code',
  BSB_CODE: 'bsb_code',
});

export interface BankInfoCardProps {
  bankName: string;
  accountNumber?: string | null;
  accountName?: string | null;
  logoUrl?: string;
  swiftCode?: string | null;
  bsbCode?: string | null;
  isVerified?: boolean;
  isSrsFlow?: boolean;
  hideSwiftCode?: boolean;
  hideBsbCode?: boolean;
  hideEdit?: boolean;
  /** The card is one of several answers. */
  isSelectionMode?: boolean;
  selectedCard?: boolean;
  disabled?: boolean;
  onEditPress?: () => void;
  onCardPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One bank account with what a transfer to it needs. */
export function BankInfoCard({
  bankName,
  accountNumber,
  accountName,
  logoUrl,
  swiftCode,
  bsbCode,
  isVerified = false,
  isSrsFlow = false,
  hideSwiftCode = false,
  hideBsbCode = false,
  hideEdit = false,
  isSelectionMode = false,
  selectedCard = false,
  disabled = false,
  onEditPress,
  onCardPress,
  style,
  testID = testIds.BANK_INFO_CARD,
}: BankInfoCardProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const { general, bank_accounts, brand_refresh } = useTranslations();
  const { bank_card, bank_form } = brand_refresh.bank_details_screen;
  const canPress = onCardPress && !disabled;
  return (
    <View testID={testID} style={[styles.card, selectedCard && styles.selected, style]}>
      <AnimatedRipple
        role={isSelectionMode ? 'radio' : 'button'}
        aria-label={isSelectionMode ? `${bankName}, ${accountNumber ?? ''}` : undefined}
        aria-checked={isSelectionMode ? selectedCard : undefined}
        scaleOnPress={false}
        style={styles.body}
        onPress={canPress ? onCardPress : undefined}
      >
        <View style={styles.head}>
          {!isTextLarge && (
            <View style={styles.logo}>
              <BankImage source={{ uri: logoUrl }} />
            </View>
          )}
          <View style={styles.name}>
            <ZUITextView
              variant="Sub3-Semi"
              maxFontSizeMultiplier={textScaling.controlLabel}
              testID={testIds.BANK_NAME}
              style={styles.shrink}
            >
              {bankName}
            </ZUITextView>
            {isVerified && (
              <View role="img" aria-label={general.verified_text}>
                <ZUIIcon source={ShieldCheckFilled} size={16} color="GR02" />
              </View>
            )}
            {isSrsFlow && <SRSTag />}
          </View>
          {isSelectionMode && (
            <ZUIRadioButton value={bankName} status={selectedCard ? 'checked' : 'unchecked'} />
          )}
          {/* Room for the button that lies over this corner. */}
          {!hideEdit && <View style={styles.editRoom} />}
        </View>
        <View style={styles.infos}>
          <Info
            title={isSrsFlow ? bank_form.select_srs_num_text : bank_form.account_number_label_text}
            value={accountNumber}
            testID={isSrsFlow ? testIds.SRS_ACC_NUMBER : testIds.ACC_NUMBER}
          />
          <Info
            title={bank_form.account_holder_label_text}
            value={accountName}
            testID={testIds.ACC_HOLDER}
          />
          {!hideSwiftCode && (
            <Info
              title={bank_form.swift_code_label_text}
              value={swiftCode}
              testID={testIds.SWIFT_CODE}
            />
          )}
          {!hideBsbCode && (
            <Info title={bank_form.bsb_code_text} value={bsbCode} testID={testIds.BSB_CODE} />
          )}
        </View>
      </AnimatedRipple>
      {!hideEdit && (
        <ZUITextButton
          aria-label={interpolate(bank_accounts.edit_label, { name: bankName })}
          testID={testIds.EDIT_CTA}
          hitSlop={12}
          containerStyle={styles.edit}
          onPress={onEditPress}
        >
          {bank_card.edit_cta}
        </ZUITextButton>
      )}
    </View>
  );
}

interface InfoProps {
  title: string;
  value?: string | null;
  testID: string;
}

function Info({ title, value, testID }: InfoProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View testID={testID} style={[styles.info, isTextLarge && styles.whole]}>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={testIds.INFO_TITLE}>
        {title}
      </ZUITextView>
      <ZUITextView testID={testIds.INFO_VALUE}>{value || '-'}</ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, growLength, radius, spacing }) => ({
  card: {
    ...card,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.primaryContainerLow },
  body: { gap: spacing.s4, padding: spacing.s4, borderRadius: radius.m, outlineOffset: -2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  logo: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  name: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s2,
  },
  shrink: { flexShrink: 1 },
  editRoom: { width: growLength(40) },
  edit: { position: 'absolute', top: spacing.s4, right: spacing.s4, height: 40 },
  infos: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s3 },
  info: { width: '50%', gap: spacing.s1, paddingRight: spacing.s2 },
  whole: { width: '100%' },
}));
