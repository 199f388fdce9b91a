import { configure } from '@testing-library/react-native';

/** What a test waits for comes at once, but on a busy machine that can take a while. */
configure({ asyncUtilTimeout: 10_000 });
