/*
 * Shows a sheet that links to the changed agreement and lets the customer accept it, put it off or
 * write to support. Accepting sends the current version to the server, and only a successful
 * answer is written to the store, where it ends the reason for showing the sheet. While a request
 * or a download runs, the sheet gives way to a full-screen loader, so the two are not visible
 * together. The parent decides through isVisible whether the agreement is due at all.
 */
import { useState } from 'react';
import { BackHandler, Platform, View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { getApiUrl } from '@/app/request/urls/selectors';
import { useLocale } from '@/localisation/context';
import { selectClientInfo } from '@/services/device/clientInfoSlice';
import { networkStatus } from '@/services/network';
import { openURL } from '@/services/openURL';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { acceptContract } from '@/store/user/acceptContract';
import { getAccessToken } from '@/store/user/selectors';
import { setHasSeenContractPopup, updateUserInfoData } from '@/store/user/slice';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { UpdateContractPopUpTestIds as testIds } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ReviewSheet } from './ReviewSheet';
import { useAgreementDownload } from './useAgreementDownload';

/** Asks the customer to accept an agreement that has changed since they signed it. */
export function UpdateContractPopUp({ isVisible }: { isVisible: boolean }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { strings, countryConstants, appCountry } = useLocale();
  const { contractUpdate: texts, general } = strings;
  const accessToken = useAppSelector(getAccessToken);
  const apiUrl = useAppSelector(getApiUrl);
  // The version is 0 as long as none is known. The agreement isn't due then, because useDueReview
  // wants a current version above the signed one.
  const { currentContractVersion = 0, webViewUrls } = useAppSelector(selectClientInfo);
  const { submitSteps, isSubmitting: isAccepting } = useSubmit();
  const [isBackArmed, setBackArmed] = useState(false);
  const { downloadPdf, isOpening, isLoading } = useAgreementDownload();

  // Sets the seen flag and leaves the signed version as it was, so closing the sheet doesn't count
  // as accepting.
  const hidePopup = () => dispatch(setHasSeenContractPopup(true));
  const onAccept = () => {
    // Without a connection no request is sent, and the sheet stays as it is.
    if (!networkStatus.getNetworkStatus()) return;
    submitSteps(() => acceptContract(accessToken, apiUrl, currentContractVersion), {
      lookAt: null,
      // A missing status becomes 0 and counts as a failure. So 200 and 204 go on, while 0, 302 and
      // 500 leave the store untouched.
      onDone: (status = 0) => {
        // Otherwise the sheet is back and asks again.
        if (status < 200 || status >= 300) return;
        ZUIToast.show(texts.accepted_text);
        // The next start asks again for whatever isn't signed.
        dispatch(updateUserInfoData({ signedContractVersion: currentContractVersion }));
        // Comes last, after the signed version has been raised. Either change ends the contract's
        // turn in useDueReview: with 3 signed and 3 current, there is no newer version to ask for.
        hidePopup();
      },
    });
  };
  // The first press shows a hint and arms the button, and the next one leaves the app. The sheet
  // itself can't be put off with the back button on Android, only with the cross.
  const handleBackButton = () => {
    if (isBackArmed) BackHandler.exitApp();
    else ZUIToast.show(general.back_handler_text);
    setBackArmed(true);
    // By React Native's convention true means that the press is dealt with, so the default action
    // doesn't follow.
    return true;
  };

  // The sheet hides during isOpening and the loader shows only during isLoading. On iOS isLoading
  // ends first, so for a while neither is visible and the document preview has the screen. The
  // loader's empty back handler keeps a running request from being dismissed.
  return (
    <>
      <ReviewSheet
        isVisible={isVisible && !isAccepting && !isOpening}
        title={texts.title}
        titleTestID={testIds.UPDATE_CONTRACT_POPUP_MODAL_TITLE}
        testID={testIds.UPDATE_CONTRACT_POPUP_MODAL}
        closeBtnTestID={testIds.UPDATE_CONTRACT_POPUP_CLOSE_BUTTON}
        onClose={hidePopup}
        // Only Android has the button; elsewhere this is Escape, which does what the cross does.
        onHardwareBackPress={Platform.OS === 'android' ? handleBackButton : hidePopup}
      >
        <ZUITextView variant="Body2-Reg" color="B03">
          {`${texts.para1} `}
          <ZUITextView
            role="link"
            variant="Body2-Reg"
            color="B07"
            testID={testIds.UPDATE_CONTRACT_POPUP_DOWNLOAD_PDF_CTA}
            onPress={() => void downloadPdf(webViewUrls?.contractUrls[appCountry])}
          >
            {texts.link_text}
          </ZUITextView>
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03">
          {`${texts.para2} `}
          <ZUITextView
            role="link"
            variant="Body2-Reg"
            color="B07"
            testID={testIds.UPDATE_CONTRACT_POPUP_EMAIL_CTA}
            onPress={() => void openURL(countryConstants.SUPPORT_EMAIL_LINK)}
          >
            {countryConstants.SUPPORT_EMAIL}
          </ZUITextView>
        </ZUITextView>
        <ZUIButton
          testID={testIds.UPDATE_CONTRACT_POPUP_UPDATE_BUTTON}
          containerStyle={styles.button}
          onPress={onAccept}
        >
          {texts.updateButton}
        </ZUIButton>
      </ReviewSheet>
      <FullScreenModal
        isVisible={isAccepting || isLoading}
        showStatusBar={false}
        onHardwareBackPress={() => {}}
      >
        <View style={styles.loader}>
          <FullScreenLoader testID={testIds.UPDATE_CONTRACT_POPUP_LOADER} />
        </View>
      </FullScreenModal>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  button: { marginTop: spacing.s4 },
  loader: { flex: 1 },
}));
