import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { AppRoot } from '@/app/AppRoot';
import { unlessSignInWindow } from '@/platform/signInWindow';

// Warnings go to the terminal, not over the screens.
LogBox.ignoreAllLogs();

void unlessSignInWindow(() => registerRootComponent(AppRoot));
