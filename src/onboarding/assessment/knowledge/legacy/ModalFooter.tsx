/*
 * Lays out the one or two buttons at the bottom of the older design's sheet. The two exported
 * footers differ in the order of the buttons and the look of the quiet one, and share
 * PrimaryButton and the props that secondary builds.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SheetButtons } from '@/onboarding/assessment/knowledge/FailSheet';
import { InvestmentKnowledgeTestIds as ids } from '@/onboarding/assessment/knowledge/testIds';
import { ActLinkButton } from '@/ui/press/ActLinkButton';
import { AppButton } from '@/ui/press/AppButton';
import { TextButton } from '@/ui/press/TextButton';
import { spacing } from '@/ui/theme/appTheme';

/**
 * The type is read off AppButton's own props, so a value that AppButton doesn't accept fails to
 * compile here.
 */
export interface ModalFooterProps extends SheetButtons {
  primaryButtonType: ComponentProps<typeof AppButton>['type'];
}

/** The brokerage's buttons under a fail: the quiet one comes first. */
export function ModalFooter(props: ModalFooterProps) {
  return (
    <View style={styles.buttons}>
      {props.secondaryButtonAction && (
        <ActLinkButton {...secondary(props)} type="at-secondary" color="B.3" />
      )}
      <PrimaryButton {...props} />
    </View>
  );
}

/**
 * Here the primary button leads and the quiet one follows. Without a secondaryButtonAction the
 * quiet one is left out, even if it has a text.
 */
export function SGWealthModalFooter(props: ModalFooterProps) {
  return (
    <View style={styles.buttons}>
      <PrimaryButton {...props} />
      {props.secondaryButtonAction && <TextButton {...secondary(props)} fullWidth color="F.4" />}
    </View>
  );
}

function PrimaryButton({
  primaryButtonType,
  primaryButtonText,
  primaryButtonAction,
}: ModalFooterProps) {
  return (
    <AppButton
      fullWidth
      theme="light"
      type={primaryButtonType}
      testID={ids.FORM_PRIMARY_BUTTON}
      onPress={primaryButtonAction}
    >
      {primaryButtonText}
    </AppButton>
  );
}

/**
 * Built to be spread into either kind of quiet button, with the text passed as children. The const
 * assertion keeps 'button1' a literal type instead of widening it to string.
 */
const secondary = ({ secondaryButtonText, secondaryButtonAction }: SheetButtons) =>
  ({
    textVariant: 'button1',
    testID: ids.FORM_SECONDARY_BUTTON,
    onPress: secondaryButtonAction,
    children: secondaryButtonText,
  }) as const;

const styles = StyleSheet.create({ buttons: { gap: spacing.m, marginTop: spacing.l } });
