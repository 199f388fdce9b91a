import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * A component whose code is loaded when it is first drawn, and that is drawn as soon as it is there: React's own
 * `lazy` would hold it back for up to 300 ms. Until then, or when it can't be had, something else stands in its place.
 */
export function loadable<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  renderInstead: (props: Props) => ReactNode = () => null,
) {
  let loaded: ComponentType<Props> | undefined;

  return function Loadable(props: Props) {
    const [Component, setComponent] = useState(() => loaded);

    useEffect(() => {
      if (Component) return;
      void load().then((found) => {
        loaded = found;
        setComponent(() => found);
      });
    }, [Component]);

    return Component ? <Component {...props} /> : renderInstead(props);
  };
}
