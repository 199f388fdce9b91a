import type { MaterialIconName } from '@/components/icons/Icon';
import { isTestBackend } from '@/config/settings';
import { deviceName } from '@/platform/device';

export interface DrawerMenuEntry {
  /** What the row does; the drawer knows each number. */
  type: number;
  name: string;
  icon?: MaterialIconName;
  showSwitch?: boolean;
}

const profile: DrawerMenuEntry = { type: 1, name: 'Thông tin cá nhân', icon: 'account-alert' };
const notifications: DrawerMenuEntry = { type: 2, name: 'Thông báo', icon: 'bell-outline' };
const signOut: DrawerMenuEntry = { type: 3, name: 'Thoát', icon: 'logout-variant' };

export const DRAWER_MENUS: readonly DrawerMenuEntry[] = [
  profile,
  { type: 5, name: 'Hồ sơ nhân viên', icon: 'file-account' },
  { type: 8, name: 'Thông tin Vaccine', icon: 'information' },
  notifications,
  { type: 4, name: 'Đổi mật khẩu', icon: 'lock-reset' },
  { type: 7, name: 'Thông báo quan trọng', icon: 'bell-ring-outline', showSwitch: true },
  { type: 6, name: 'FAQ', icon: 'comment-question-outline' },
  signOut,
  { type: 9, name: 'Privacy Policy (Chính sách bảo mật)', icon: 'information' },
  isTestBackend ? { type: 10, name: 'Dev', icon: 'information' } : { type: 10, name: '' },
  { type: 99, name: deviceName, icon: 'cellphone' },
];

/** People from outside the company see only what is their own. */
export const DRAWER_MENUS_OUTSIDER: readonly DrawerMenuEntry[] = [profile, notifications, signOut];
