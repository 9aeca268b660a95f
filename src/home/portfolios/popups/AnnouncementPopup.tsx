import { navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { Interpolate } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';
import type { Announcement } from '@/store/user/records';
import { AppText } from '@/ui/text/AppText';

interface AnnouncementPopupProps {
  announcementData: Announcement;
  /** Closes the sheet that it stands in. */
  onClose: () => void;
}

/** What an announcement says, with its links. */
export function AnnouncementPopup({ announcementData, onClose }: AnnouncementPopupProps) {
  const { description, data, buttonCTA } = announcementData.content;
  const openPage = (webViewUrl: string) => {
    onClose();
    navigation.navigate(Routes.WEBVIEW, { webViewUrl, header: { title: '' } });
  };
  const openLink = () => {
    const { type, url, text } = data.link;
    if (type === 'link') openPage(url);
    else void openURL(`mailto:${text}`);
  };
  return (
    <>
      <AppText variant="caption1" color="N.14" centered>
        <Interpolate
          str={description}
          values={{ link: data.link.text }}
          components={{
            a: <AppText role="link" variant="caption1" color="BT.6" onPress={openLink} />,
          }}
        />
      </AppText>
      {buttonCTA && (
        <AppText
          role="link"
          variant="subtitle2"
          color="BT.6"
          centered
          underlined
          onPress={() => openPage(buttonCTA.link)}
        >
          {buttonCTA.text}
        </AppText>
      )}
    </>
  );
}
