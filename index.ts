import { registerRootComponent } from 'expo';

import { AppRoot } from '@/app/AppRoot';
import { isSignInWindow } from '@/platform/signInWindow';

if (!isSignInWindow()) registerRootComponent(AppRoot);
