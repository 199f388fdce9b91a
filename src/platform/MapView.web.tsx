import { Map, Marker, type LngLat } from 'maplibre-gl';
import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { MapPosition, MapViewProps, MarkerProps } from './MapView.types';

const ZOOM = 16;

const lngLatOf = ({ latitude, longitude }: MapPosition): [number, number] => [longitude, latitude];

const positionOf = ({ lat, lng }: LngLat): MapPosition => ({ latitude: lat, longitude: lng });

const MapContext = createContext<Map | null>(null);

/** As much of the library's own style sheet as this map needs: the whole of it would hold up the app's start. */
const look = `
.maplibregl-canary { background-color: salmon }
.maplibregl-canvas, .maplibregl-marker { position: absolute; left: 0; top: 0 }
.maplibregl-canvas-container { touch-action: none; user-select: none }
.maplibregl-ctrl-bottom-right { position: absolute; right: 0; bottom: 0 }
.maplibregl-ctrl-attrib { padding: 2px 6px; font: 11px sans-serif; background: rgba(255, 255, 255, 0.7) }
.maplibregl-ctrl-attrib-button, .maplibregl-attrib-empty { display: none }
.maplibregl-ctrl-attrib a { color: inherit; text-decoration: none }
`;

/** The browser only gives what it has just drawn. */
const pictureOf = (map: Map) =>
  new Promise<Blob>((resolve, reject) => {
    map.once('render', () =>
      map.getCanvas().toBlob((picture) => {
        if (picture) resolve(picture);
        else reject(new Error('The map gave no picture'));
      }, 'image/jpeg'),
    );
    map.triggerRepaint();
  });

/** A map that is moved and zoomed, but neither turned nor tilted. */
export function MapView({ ref, styleUrl, start, onRest, onLoad, onFail, children }: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Map | null>(null);

  const load = useEffectEvent(() => onLoad?.());
  const fail = useEffectEvent(() => onFail?.());
  const rest = useEffectEvent((centre: MapPosition) => onRest?.(centre));
  const open = useEffectEvent((container: HTMLDivElement) => {
    const opened = new Map({
      container,
      style: styleUrl,
      center: lngLatOf(start),
      zoom: ZOOM,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      attributionControl: { compact: false },
    });
    opened.touchZoomRotate.disableRotation();
    opened.on('load', () => load());
    opened.on('error', () => {
      // A single tile may be missing; without a style there is no map.
      if (!opened.isStyleLoaded()) fail();
    });
    opened.on('moveend', () => rest(positionOf(opened.getCenter())));
    return opened;
  });
  useEffect(() => {
    const opened = open(box.current!);
    setMap(opened);
    return () => opened.remove();
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      moveTo: (position) => map?.easeTo({ center: lngLatOf(position), zoom: ZOOM, duration: 1000 }),
      getCentre: async () => positionOf(map!.getCenter()),
      async takePicture() {
        const picture = await pictureOf(map!);
        return { uri: URL.createObjectURL(picture), name: 'ban-do.jpg', type: 'image/jpeg' };
      },
    }),
    [map],
  );

  return (
    <>
      <style href="map" precedence="default">
        {look}
      </style>
      <div ref={box} style={{ position: 'absolute', inset: 0 }} />
      {map ? <MapContext value={map}>{children}</MapContext> : null}
    </>
  );
}

/** Something that stands at a place of the map, and moves with it. */
export function MyMarker({ coordinate, title, draggable = false, onDragEnd, children }: MarkerProps) {
  const map = use(MapContext);
  const element = useRef<HTMLDivElement>(null);
  const [marker, setMarker] = useState<Marker | null>(null);
  const { latitude, longitude } = coordinate;

  const putDown = useEffectEvent((moved: Marker) => onDragEnd?.(positionOf(moved.getLngLat())));
  useEffect(() => {
    if (!map || !element.current) return;
    const added = new Marker({ element: element.current, anchor: 'bottom', draggable });
    added.setLngLat([0, 0]).addTo(map);
    added.on('dragend', () => putDown(added));
    setMarker(added);
    return () => void added.remove();
  }, [map, draggable]);
  useEffect(() => void marker?.setLngLat([longitude, latitude]), [marker, latitude, longitude]);

  // The map takes the inner element over, and gives it up before the outer one goes.
  return (
    <div>
      <div ref={element} role="img" aria-label={title}>
        {children}
      </div>
    </div>
  );
}
