import { TavoContentInfo } from '../kit/content-notes';
import type { SettingsPart } from '../modules/feature';
import { language, phone, theme } from './cards';
import { notificationsCard } from './notifications';
import { metricsCard } from './usage';

export const cards = {
  notifications: notificationsCard,
  theme,
  language,
  usage: metricsCard,
  phone,
  content: TavoContentInfo.settings,
} as const satisfies SettingsPart['cards'];

export { allNotificationsOff, openPhoneSettings, switchNotification } from './notifications';
export { chooseSection } from './search';
export { shareUsage } from './usage';
