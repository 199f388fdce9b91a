import { View, type ViewProps } from 'react-native';

/** Gestures need no root in the browser, so the app starts without their library. */
export const GestureRoot = (props: ViewProps) => (
  <>
    {/* As on a phone, the cursor shows which field is typed in: a ring would cut through the field's card. */}
    <style>{'input:focus, textarea:focus { outline: none }'}</style>
    <View {...props} />
  </>
);
