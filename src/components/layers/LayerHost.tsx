import { createContext, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Underlay } from './Underlay';

/** The layers that one screen has open, the newest last. */
class Layers {
  private open: ReadonlyMap<string, ReactNode> = new Map();
  private readonly listeners = new Set<() => void>();

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
  readonly read = () => this.open;
  readonly show = (id: string, content: ReactNode) => this.change((open) => open.set(id, content));
  readonly hide = (id: string) => this.change((open) => open.delete(id));

  private change(edit: (open: Map<string, ReactNode>) => void) {
    const open = new Map(this.open);
    edit(open);
    this.open = open;
    this.listeners.forEach((listener) => listener());
  }
}

export const LayersContext = createContext<Layers | null>(null);

/**
 * Draws a screen, and above it the sheets and dialogs that its parts open. Screen readers and keys reach the top one
 * alone.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const [layers] = useState(() => new Layers());
  const open = useSyncExternalStore(layers.subscribe, layers.read, layers.read);
  return (
    <LayersContext value={layers}>
      <Underlay isCovered={open.size > 0} style={styles.screen}>
        {children}
      </Underlay>
      {Array.from(open, ([id, content], index) => (
        <Underlay key={id} isCovered={index < open.size - 1} style={StyleSheet.absoluteFill}>
          {content}
        </Underlay>
      ))}
    </LayersContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
