import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { AppRoot } from '@/app/AppRoot';
import { isSignInWindow } from '@/platform/signInWindow';

// Warnings go to the terminal, not over the screens.
LogBox.ignoreAllLogs();

if (!isSignInWindow()) registerRootComponent(AppRoot);
