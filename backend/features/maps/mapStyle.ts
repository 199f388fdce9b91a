/*
 * Builds the style document from which a map client draws the streets and stores. The coordinates
 * are embedded as GeoJSON, so the sources need no tiles. Layers are painted in order: the wide
 * edges come first and the narrower streets over them, which leaves a border showing, and the
 * stores lie on top.
 */
import type { World } from '../../world/createWorld';
import { streetLines } from './streetGrid';

const source = (type: string, coordinates: unknown) => ({
  type: 'geojson',
  data: { type: 'Feature', properties: {}, geometry: { type, coordinates } },
});

/**
 * Line width by zoom: a width of 8 is 1 pixel at zoom 11 and 16 at zoom 18, growing faster towards
 * the end and staying constant outside that range.
 */
const wider = (width: number) => [
  'interpolate',
  ['exponential', 1.6],
  ['zoom'],
  11,
  width / 8,
  18,
  width * 2,
];

/**
 * An edge and its street share one source and differ only in colour and width.
 */
const street = (id: string, from: string, color: string, width: number) => ({
  id,
  source: from,
  type: 'line',
  layout: { 'line-cap': 'round' },
  paint: { 'line-color': color, 'line-width': wider(width) },
});

/** A map of ground, streets and the chain's stores, which holds all that it shows. */
export const mapStyle = ({ stores }: World) => ({
  version: 8,
  name: 'Talvenoria',
  sources: {
    streets: source('MultiLineString', streetLines(false)),
    mainStreets: source('MultiLineString', streetLines(true)),
    stores: source(
      'MultiPoint',
      stores.map(({ latitude, longitude }) => [longitude, latitude]),
    ),
  },
  layers: [
    { id: 'ground', type: 'background', paint: { 'background-color': '#eef0e8' } },
    street('street-edges', 'streets', '#d5d8d0', 11),
    street('main-street-edges', 'mainStreets', '#e0b868', 17),
    street('streets', 'streets', '#ffffff', 8),
    street('main-streets', 'mainStreets', '#fde6ab', 14),
    {
      id: 'stores',
      type: 'circle',
      source: 'stores',
      paint: {
        'circle-color': '#3268ad',
        'circle-radius': ['interpolate', ['linear'], ['zoom'], 10, 2, 16, 8],
        'circle-stroke-color': '#ffffff',
        'circle-stroke-width': 2,
      },
    },
  ],
});
