import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { ArrowDownHeavy } from '@/forms-charts/icons/ArrowDownHeavy';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { ArrowRightHeavy } from '@/forms-charts/icons/ArrowRightHeavy';
import { ArrowsExpand } from '@/forms-charts/icons/ArrowsExpand';
import { ArrowsLeftRight } from '@/forms-charts/icons/ArrowsLeftRight';
import { ArrowUpHeavy } from '@/forms-charts/icons/ArrowUpHeavy';
import { Backspace } from '@/forms-charts/icons/Backspace';
import { BadgeCompleted } from '@/forms-charts/icons/BadgeCompleted';
import { BadgeIncomplete } from '@/forms-charts/icons/BadgeIncomplete';
import { BadgeInProgress } from '@/forms-charts/icons/BadgeInProgress';
import { Bank } from '@/forms-charts/icons/Bank';
import { Calendar } from '@/forms-charts/icons/Calendar';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { CancelHeavy } from '@/forms-charts/icons/CancelHeavy';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretDownFilled } from '@/forms-charts/icons/CaretDownFilled';
import { CaretDownHeavy } from '@/forms-charts/icons/CaretDownHeavy';
import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { CaretRightFilled } from '@/forms-charts/icons/CaretRightFilled';
import { CaretRightHeavy } from '@/forms-charts/icons/CaretRightHeavy';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { CaretUpFilled } from '@/forms-charts/icons/CaretUpFilled';
import { CaretUpHeavy } from '@/forms-charts/icons/CaretUpHeavy';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { Check } from '@/forms-charts/icons/Check';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { Clock } from '@/forms-charts/icons/Clock';
import { CoinFlat } from '@/forms-charts/icons/CoinFlat';
import { Copy } from '@/forms-charts/icons/Copy';
import { DotsThreeVerticalHeavy } from '@/forms-charts/icons/DotsThreeVerticalHeavy';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { Ellipse } from '@/forms-charts/icons/Ellipse';
import { Fast } from '@/forms-charts/icons/Fast';
import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { Information } from '@/forms-charts/icons/Information';
import { InformationFilled } from '@/forms-charts/icons/InformationFilled';
import { LightningFilled } from '@/forms-charts/icons/LightningFilled';
import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PartyFilled } from '@/forms-charts/icons/PartyFilled';
import { PauseFill } from '@/forms-charts/icons/PauseFill';
import { PlayFill } from '@/forms-charts/icons/PlayFill';
import { Plus } from '@/forms-charts/icons/Plus';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { PulseFilled } from '@/forms-charts/icons/PulseFilled';
import { SearchHeavy } from '@/forms-charts/icons/SearchHeavy';
import { SettingsGearFilled } from '@/forms-charts/icons/SettingsGearFilled';
import { ShieldCheckFilled } from '@/forms-charts/icons/ShieldCheckFilled';
import { ShieldUserFilled } from '@/forms-charts/icons/ShieldUserFilled';
import { SoundOff } from '@/forms-charts/icons/SoundOff';
import { SoundOn } from '@/forms-charts/icons/SoundOn';
import { SparklesTwoFiled } from '@/forms-charts/icons/SparklesTwoFiled';
import { StopwatchFilled } from '@/forms-charts/icons/StopwatchFilled';
import { Trash } from '@/forms-charts/icons/Trash';
import { TrashFilled } from '@/forms-charts/icons/TrashFilled';
import { UploadFilled } from '@/forms-charts/icons/UploadFilled';
import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { WarningTriangle } from '@/forms-charts/icons/WarningTriangle';

/** The app's own icons. */
export const icons = {
  AnnouncementFilled,
  ArrowDownHeavy,
  ArrowRight,
  ArrowRightHeavy,
  ArrowUpHeavy,
  ArrowsExpand,
  ArrowsLeftRight,
  Backspace,
  BadgeCompleted,
  BadgeInProgress,
  BadgeIncomplete,
  Bank,
  Calendar,
  Cancel,
  CancelHeavy,
  CaretDown,
  CaretDownFilled,
  CaretDownHeavy,
  CaretLeft,
  CaretRight,
  CaretRightFilled,
  CaretRightHeavy,
  CaretUp,
  CaretUpFilled,
  CaretUpHeavy,
  CashDollarStack,
  Check,
  CheckCircle,
  CheckFilled,
  CheckHeavy,
  Clock,
  CoinFlat,
  Copy,
  DotsThreeVerticalHeavy,
  EditFilled,
  Ellipse,
  Fast,
  GraphUp,
  HelpFilled,
  Information,
  InformationFilled,
  LightningFilled,
  MinusHeavy,
  PartyFilled,
  PauseFill,
  PlayFill,
  Plus,
  PlusHeavy,
  PulseFilled,
  SearchHeavy,
  SettingsGearFilled,
  ShieldCheckFilled,
  ShieldUserFilled,
  SoundOff,
  SoundOn,
  SparklesTwoFiled,
  StopwatchFilled,
  Trash,
  TrashFilled,
  UploadFilled,
  WarningCircle,
  WarningCircleFilled,
  WarningTriangle,
};
