import * as AppMenuItem from '@/forms-charts/form/adapters/AppMenuItem.stories';
import * as CheckboxAdapter from '@/forms-charts/form/adapters/CheckboxAdapter.stories';
import * as RadioInputAdapter from '@/forms-charts/form/adapters/RadioInputAdapter.stories';
import * as SelectInputAdapter from '@/forms-charts/form/adapters/SelectInputAdapter.stories';
import * as TextInputAdapter from '@/forms-charts/form/adapters/TextInputAdapter.stories';
import * as Icons from '@/forms-charts/icons/icons.stories';
import * as DateInput from '@/forms-charts/inputs/legacy/DateInput.stories';
import * as QrCode from '@/funding/add-funds/method/legacy/QrCode.stories';
import * as DocUpload from '@/onboarding/identity/upload/DocUpload.stories';
import * as ActNavBar from '@/shared/bars/ActNavBar.stories';
import * as EditInputField from '@/trade/security/analysis/EditInputField.stories';
import * as ForecastTable from '@/trade/security/analysis/StockForecastTable.stories';
import * as TabView from '@/trade/security/analysis/TabView.stories';
import * as ActThankYouModal from '@/trade/security/components/ActThankYouModal.stories';
import * as CompactPriceChange from '@/trade/security/components/CompactPriceChangeComponent.stories';
import * as Popup from '@/trade/security/components/ConfirmPopup.stories';
import * as MarketIndexCard from '@/trade/security/components/MarketIndexCard.stories';
import * as ActStockHeader from '@/trade/security/components/StockHeader.stories';
import * as NavigationBar from '@/ui/bars/NavigationBar.stories';
import * as ProgressBar from '@/ui/bars/ProgressBar.stories';
import * as ProgressBarOnboarding from '@/ui/bars/ProgressBarOnboarding.stories';
import * as ProgressBarV2 from '@/ui/bars/ProgressBarV2.stories';
import * as ProgressListed from '@/ui/bars/ProgressListed.stories';
import * as StepProgressBar from '@/ui/bars/StepProgressBar.stories';
import * as LinearProgressBar from '@/ui/controls/LinearProgressBar.stories';
import * as SwitchView from '@/ui/controls/SwitchView.stories';
import * as Checkbox from '@/ui/controls/ZUICheckbox.stories';
import * as RadioButton from '@/ui/controls/ZUIRadioButton.stories';
import * as Slider from '@/ui/controls/ZUISlider.stories';
import * as ToggleSwitch from '@/ui/controls/ZUIToggleSwitch.stories';
import * as Loader from '@/ui/feedback/Loader.stories';
import * as Banner from '@/ui/feedback/ZUIBanner.stories';
import * as Toast from '@/ui/feedback/ZUIToast.stories';
import * as TextInputV2 from '@/ui/fields/ZelTextInput.stories';
import * as FileUploadButton from '@/ui/fields/ZUIFileUploadButton.stories';
import * as Dropdown from '@/ui/fields/ZUISingleSelectDropdown.stories';
import * as TextInput from '@/ui/fields/ZUITextInput.stories';
import * as PortfolioImage from '@/ui/images/PortfolioImage.stories';
import * as ModalOverlay from '@/ui/modals/ModalOverlay.stories';
import * as BottomSheet from '@/ui/modals/ZUIBottomSheet.stories';
import * as Modal from '@/ui/modals/ZUIModal.stories';
import * as ActLinkButton from '@/ui/press/ActLinkButton.stories';
import * as AppButton from '@/ui/press/AppButton.stories';
import * as CopyText from '@/ui/press/CopyText.stories';
import * as HeroButton from '@/ui/press/HeroButton.stories';
import * as SlideButton from '@/ui/press/SlideButton.stories';
import * as Button from '@/ui/press/ZelButton.stories';
import * as IconButton from '@/ui/press/ZelIconButton.stories';
import * as TextButton from '@/ui/press/ZUITextButton.stories';
import * as NavigationTile from '@/ui/surfaces/NavigationTile.stories';
import * as CardHeader from '@/ui/surfaces/ZelCardHeader.stories';
import * as CollapsibleView from '@/ui/surfaces/ZUICollapsibleView.stories';
import * as Divider from '@/ui/surfaces/ZUIDivider.stories';
import * as Surface from '@/ui/surfaces/ZUISurface.stories';
import * as AppText from '@/ui/text/AppText.stories';
import * as TextView from '@/ui/text/TextView.stories';
import * as Timeline from '@/wealth/dashboard/transactions/timeline/Timeline.stories';

import type { StoryModule } from './story.types';

/** The story modules in the order of the list: the kit's components, the app's own, the brokerage's. */
export const getStories = (): StoryModule[] => [
  Banner,
  BottomSheet,
  Button,
  Checkbox,
  CollapsibleView,
  Divider,
  Dropdown,
  FileUploadButton,
  IconButton,
  Modal,
  NavigationBar,
  ProgressBar,
  ProgressBarOnboarding,
  ProgressListed,
  RadioButton,
  Slider,
  Surface,
  TextButton,
  TextInput,
  TextInputV2,
  TextView,
  Toast,
  ToggleSwitch,
  AppMenuItem,
  AppText,
  AppButton,
  CopyText,
  DateInput,
  CheckboxAdapter,
  RadioInputAdapter,
  SelectInputAdapter,
  TextInputAdapter,
  LinearProgressBar,
  Loader,
  SlideButton,
  Timeline,
  ActLinkButton,
  ActNavBar,
  ActStockHeader,
  ActThankYouModal,
  EditInputField,
  ForecastTable,
  MarketIndexCard,
  Popup,
  TabView,
  // No screen shows these yet.
  CardHeader,
  DocUpload,
  HeroButton,
  ModalOverlay,
  ProgressBarV2,
  StepProgressBar,
  Icons,
  NavigationTile,
  PortfolioImage,
  QrCode,
  SwitchView,
  CompactPriceChange,
];
