import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useInsets } from './useInsets';
import { os } from './os';

/** iPhones tell before the keyboard moves, so that the screen moves along; Androids afterwards. */
const moment = os === 'ios' ? 'Will' : 'Did';

/** How far the keyboard stands above the system's own controls at the foot of the window. */
export function useKeyboardHeight(): number {
  const { bottom } = useInsets();
  // It may be up already when a sheet opens.
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);

  useEffect(() => {
    const show = Keyboard.addListener(`keyboard${moment}Show`, (event) => {
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(event.endCoordinates.height);
    });
    const hide = Keyboard.addListener(`keyboard${moment}Hide`, () => setHeight(0));
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);

  // Only an iPhone's keyboard counts those controls as its own.
  return os === 'ios' ? Math.max(0, height - bottom) : height;
}
