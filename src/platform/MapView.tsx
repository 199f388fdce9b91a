import {
  Camera,
  Map,
  ViewAnnotation,
  type CameraRef,
  type LngLat,
  type MapRef,
} from '@maplibre/maplibre-react-native';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MapPosition, MapViewProps, MarkerProps } from './MapView.types';
import { keepMapPicture } from './pictureFiles';

const ZOOM = 16;

const lngLatOf = ({ latitude, longitude }: MapPosition): LngLat => [longitude, latitude];
const positionOf = ([longitude, latitude]: LngLat): MapPosition => ({ latitude, longitude });

/** A map that is moved and zoomed, but neither turned nor tilted. */
export function MapView({ ref, styleUrl, start, onRest, onLoad, onFail, children }: MapViewProps) {
  const map = useRef<MapRef>(null);
  const camera = useRef<CameraRef>(null);
  const hasStyle = useRef(false);
  /** Where to go as soon as there is a map: before, a phone forgets it. */
  const goal = useRef<MapPosition>(null);
  function moveTo(position: MapPosition) {
    if (hasStyle.current) camera.current?.easeTo({ center: lngLatOf(position), zoom: ZOOM, duration: 1000 });
    else goal.current = position;
  }
  useImperativeHandle(ref, () => ({
    moveTo,
    getCentre: async () => positionOf(await map.current!.getCenter()),
    async takePicture() {
      const uri = await keepMapPicture(await map.current!.createStaticMapImage({ output: 'file' }));
      return { uri, name: uri.slice(uri.lastIndexOf('/') + 1), type: 'image/png' };
    },
  }));
  return (
    <Map
      ref={map}
      style={StyleSheet.absoluteFill}
      mapStyle={styleUrl}
      touchRotate={false}
      touchPitch={false}
      compass={false}
      logo={false}
      // Other screens lie above it, and a surface of its own would show through them.
      androidView="texture"
      onRegionDidChange={({ nativeEvent }) => onRest?.(positionOf(nativeEvent.center))}
      onDidFinishLoadingStyle={() => {
        hasStyle.current = true;
        if (goal.current) moveTo(goal.current);
        goal.current = null;
      }}
      onDidFinishLoadingMap={onLoad}
      // It asks for a newer style than the phone has kept, and does without one.
      onDidFailLoadingMap={() => hasStyle.current || onFail?.()}
    >
      <Camera ref={camera} initialViewState={{ center: lngLatOf(start), zoom: ZOOM }} />
      {children}
    </Map>
  );
}

/** Something that stands at a place of the map, and moves with it. */
export const MyMarker = ({ coordinate, title, draggable, onDragEnd, children }: MarkerProps) => (
  <ViewAnnotation
    lngLat={lngLatOf(coordinate)}
    title={title}
    draggable={draggable}
    anchor="bottom"
    onDragEnd={({ nativeEvent }) => onDragEnd?.(positionOf(nativeEvent.lngLat))}
  >
    <View accessible accessibilityLabel={title}>
      {children}
    </View>
  </ViewAnnotation>
);
