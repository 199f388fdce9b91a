import type { UploadFile } from '@/platform/UploadFile';

import { numberFault } from '../shared/DecimalField';
import type { PhotoSlot } from '../shared/PhotoSlots';
import { readDecimal } from '../shared/readDecimal';
import { readSize, sizeText } from '../shared/readSize';
import { noPlace, type Area, type SitePlace } from '../shared/SitePlace';
import { photoViews } from './photoViews';
import { positionOf, type ReferralContent, type ReferralSite } from './ReferralSite';

/** The numbers are as typed. */
export interface ReferralForm extends SitePlace {
  length: string;
  width: string;
  rental_area: string;
  /** In millions of đồng a month. */
  price: string;
  facade_number: number | null;
  name: string;
  phone: string;
}

const MILLION = 1_000_000;

export const emptyForm: ReferralForm = {
  ...noPlace,
  length: '',
  width: '',
  rental_area: '',
  price: '',
  facade_number: null,
  name: '',
  phone: '',
};

const areaOf = (db_id?: number | null, area?: { name?: string | null } | null): Area | null =>
  db_id ? { db_id, name: area?.name ?? '' } : null;

export const formOf = (site: ReferralSite): ReferralForm => ({
  ...emptyForm,
  province: areaOf(site.city_id, site.city),
  district: areaOf(site.district_id, site.district),
  ward: areaOf(site.ward_id, site.ward),
  street_no: site.street_no ?? '',
  street_name: site.street_name ?? '',
  position: positionOf(site),
  length: sizeText(site.length),
  width: sizeText(site.width),
  rental_area: sizeText(site.rental_area),
  price: site.rental_price ? String(site.rental_price / MILLION) : '',
  facade_number: site.facade_number || null,
  name: site.owner_name ?? '',
  phone: site.owner_phone ?? '',
});

/** Whether all is there that the service can't do without. */
export const isFilled = (form: ReferralForm) =>
  Boolean(form.province && form.district && form.ward) &&
  [form.street_no, form.street_name, form.length, form.width, form.rental_area, form.price, form.phone].every(
    (text) => text.trim(),
  );

export const hasFault = ({ length, width, rental_area, price }: ReferralForm) =>
  [length, width, rental_area].some((size) => numberFault(size, readSize)) || Boolean(numberFault(price));

export const contentOfForm = (form: ReferralForm, slots: readonly PhotoSlot[]): ReferralContent => ({
  street_name: form.street_name.trim(),
  street_no: form.street_no.trim(),
  city_id: form.province?.db_id ?? null,
  district_id: form.district?.db_id ?? null,
  ward_id: form.ward?.db_id ?? null,
  length: readSize(form.length) ?? 0,
  width: readSize(form.width) ?? 0,
  rental_area: readSize(form.rental_area) ?? 0,
  owner_name: form.name.trim(),
  owner_phone: form.phone.trim(),
  rental_price: Math.round((readDecimal(form.price) ?? 0) * MILLION),
  lat: form.position?.latitude ?? null,
  lng: form.position?.longitude ?? null,
  facade_number: form.facade_number ?? 0,
  location_pictures: slots.flatMap(({ photo }) => photo ?? []).reverse(),
});

/** The service keeps the photos with the last slot first. */
export const slotsOf = (photos: readonly string[] = []): PhotoSlot[] =>
  [...photos].reverse().map((photo, index) => ({ photo, caption: photoViews[index] }));

export const emptySlots: readonly PhotoSlot[] = photoViews.map((caption) => ({ caption, photo: null }));

const isFull = (slots: readonly PhotoSlot[]) => slots.every(({ photo }) => photo);

/** With the three views there, one empty place always waits for another photo. */
const withNext = (slots: readonly PhotoSlot[]): readonly PhotoSlot[] =>
  isFull(slots) ? [...slots, { photo: null }] : slots;

export const filled = (slots: readonly PhotoSlot[], index: number, photo: UploadFile) =>
  withNext(slots.map((slot, place) => (place === index ? { ...slot, photo } : slot)));

export function emptied(slots: readonly PhotoSlot[], index: number): readonly PhotoSlot[] {
  if (index >= photoViews.length) return slots.filter((_, place) => place !== index);
  const left = slots.map((slot, place) => (place === index ? { ...slot, photo: null } : slot));
  // Only the place that waited goes, never a photo.
  return left.length > photoViews.length && !left.at(-1)!.photo ? left.slice(0, -1) : left;
}
