import { useEffect, useEffectEvent, useRef } from 'react';

/** Reacts to each new value, but not to the one that is there at first. */
export function useOnChange<Value>(value: Value, react: (value: Value) => void) {
  const last = useRef(value);
  const onChange = useEffectEvent(react);

  useEffect(() => {
    if (Object.is(last.current, value)) return;
    last.current = value;
    onChange(value);
  }, [value]);
}
