import { StoreChooser } from '@/features/home/store/StoreChooser';
import { HomeNotifications } from '@/features/notifications/HomeNotifications';

import { SideDrawer } from '../drawer/SideDrawer';

/** What lies above every screen of an employee who is signed in; sign-in doesn't wait for its code. */
export function SignedInOverlays() {
  return (
    <>
      <SideDrawer />
      <HomeNotifications />
      <StoreChooser />
    </>
  );
}
