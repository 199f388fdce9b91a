/*
 * Answers the public map routes: the style, the search for a place by text, and the address at a
 * point. Districts and stores are labelled and prepared for searching once, when the feature is
 * set up, and both lookups answer with GeoJSON features.
 */
import { defineFeature } from '../../defineFeature';
import { distance, type Position } from '../../world/stores';
import { mapStyle } from './mapStyle';
import { addressAt, districts } from './streetGrid';

const RESULTS = 5;

/**
 * NFD splits letters from their marks, which are then dropped. The letter đ does not split, so it
 * is replaced by hand: "Đống Đa" becomes "dong da".
 */
const folded = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase();

/**
 * GeoJSON wants the longitude first.
 */
const feature = ({ latitude, longitude }: Position, properties: object) => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [longitude, latitude] },
  properties,
});

/** The map provider: what a map looks like, where an address is, and which address is here. */
export default defineFeature((world) => {
  // Districts stand before stores, so they come first among the few results. The leading space
  // lets the first word be found like the others.
  const places = [
    ...districts.map((district) => ({ ...district, label: `${district.name}, ${district.province}` })),
    ...world.stores.map((store) => ({
      ...store,
      label: `${store.address}, ${store.ward}, ${store.district}, ${store.province}`,
    })),
  ].map((place) => ({ ...place, words: ` ${folded(place.label).replaceAll(',', '')}` }));

  return {
    publicRest: {
      'GET /map/style.json': () => mapStyle(world),

      'GET /map/api/search'({ text = '' }: { text?: string }) {
        const wanted = folded(text)
          .split(/[\s,]+/)
          .filter(Boolean);
        // Each word has to begin a word of the label: "ha no" finds "ha noi", "oi" does not. With
        // no words at all, every place matches and the first five are returned.
        const found = places.filter(({ words }) => wanted.every((word) => words.includes(` ${word}`)));
        return {
          data: { features: found.slice(0, RESULTS).map((place) => feature(place, { label: place.label })) },
        };
      },

      'GET /map/api/reverse'(point: { 'point.lat'?: string; 'point.lon'?: string }) {
        // A missing coordinate becomes NaN, which lies in no district, so the answer has no
        // features.
        const position = { latitude: Number(point['point.lat']), longitude: Number(point['point.lon']) };
        const address = addressAt(position);
        if (!address) return { data: { features: [] } };
        const { district } = address;
        // The search gives the stores by name: whoever picks one there finds it here.
        const store = world.stores.find((other) => distance(other, position) < 10);
        // Splits a store's address at its first space: "12 Lê Lợi" gives 12 and "Lê Lợi". With no
        // store nearby, or no such form, the defaults keep the grid's own house and street.
        const [, housenumber = address.housenumber, street = address.street] =
          /^(\S+) (.+)/.exec(store?.address ?? '') ?? [];
        // Far from any street there is no house to name, and the label begins with the district.
        const house = street ? `${housenumber} ${street}, ` : '';
        const label = `${house}${district.name}, ${district.province}`;
        const properties = { label, housenumber, street, county: district.name, region: district.province };
        return { data: { features: [feature(position, properties)] } };
      },
    },
  };
});
