import { createContext, useReducer, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Underlay } from './Underlay';

/** The layers that one screen has open, the newest last. */
class Layers {
  private readonly contents = new Map<string, ReactNode>();
  private ids: readonly string[] = [];
  private readonly listeners = new Set<() => void>();

  /** `draw` has the open layers drawn in the next drawing, whatever that is for. */
  constructor(readonly draw: () => void) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
  readonly list = () => this.ids;
  readonly read = (id: string) => this.contents.get(id);

  /**
   * Takes what a layer holds while its opener is being drawn. React comes to the layer later in the same drawing, if it
   * has to draw that too; otherwise `show` has it drawn afterwards.
   */
  readonly renew = (id: string, content: ReactNode) => {
    if (this.contents.has(id)) this.contents.set(id, content);
  };
  readonly show = (id: string, content: ReactNode) => {
    this.contents.set(id, content);
    this.tell();
  };
  readonly hide = (id: string) => {
    this.contents.delete(id);
    this.tell();
  };

  private tell() {
    if (this.ids.length !== this.contents.size) this.ids = [...this.contents.keys()];
    this.listeners.forEach((listener) => listener());
  }
}

export const LayersContext = createContext<Layers | null>(null);

/**
 * Draws a screen, and above it the sheets and dialogs that its parts open. Screen readers and keys reach the top one
 * alone.
 */
export function LayerHost({ children }: { children: ReactNode }) {
  const [drawing, draw] = useReducer((count: number) => count + 1, 0);
  const [layers] = useState(() => new Layers(draw));
  const open = useSyncExternalStore(layers.subscribe, layers.list, layers.list);
  return (
    <LayersContext value={layers}>
      <Underlay isCovered={open.length > 0} style={styles.screen}>
        {children}
      </Underlay>
      {open.map((id, index) => (
        <Underlay key={id} isCovered={index < open.length - 1} style={StyleSheet.absoluteFill}>
          <Contents layers={layers} id={id} drawing={drawing} />
        </Underlay>
      ))}
    </LayersContext>
  );
}

/** What one layer holds. A new `drawing` has React come to it, after the screen that it was opened from. */
function Contents({ layers, id }: { layers: Layers; id: string; drawing: number }) {
  const read = () => layers.read(id);
  return useSyncExternalStore(layers.subscribe, read, read);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
