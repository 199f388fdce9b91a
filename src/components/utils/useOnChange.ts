import { useEffect, useEffectEvent, useRef } from 'react';

/** Reacts to each new value, and knows the one before; but not to the one that is there at first. */
export function useOnChange<Value>(value: Value, react: (value: Value, before: Value) => void) {
  const last = useRef(value);
  const onChange = useEffectEvent(react);

  useEffect(() => {
    if (Object.is(last.current, value)) return;
    const before = last.current;
    last.current = value;
    onChange(value, before);
  }, [value]);
}
