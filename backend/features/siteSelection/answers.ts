/*
 * Answers the queries and mutations on candidate sites, from creation through scoring and approval
 * to publication. The handlers share one array of candidates and change its objects in place, so
 * what a mutation does shows in the next query. Lookups go through find, which refuses unknown
 * ids, and content passes check before it is stored. Judging, approving, rejecting and publishing
 * are kept to area managers.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { distance } from '../../world/stores';
import { areaOf } from '../sites/areas';
import {
  candidateRecord,
  candidatesOf,
  scoringOf,
  steps,
  type Candidate,
  type SiteContent,
} from './candidatesOf';
import { criteria, isValue, unknownValue } from './criteria';

interface Search {
  id?: number | null;
  page?: number | null;
  lat?: number | null;
  lng?: number | null;
  province_id?: number | null;
  district_id?: number | null;
  ward_id?: number | null;
  processing_steps?: string | null;
}

const PAGE = 10;

/** The sites that may become stores: found, judged, agreed on and published. */
export default defineFeature((world) => {
  const candidates = candidatesOf(world);

  function find(id: number) {
    const found = candidates.find(({ db_id }) => db_id === id);
    if (!found) throw new Refusal('Không tìm thấy mặt bằng này');
    return found;
  }

  function onlyManagers({ employee }: Call) {
    if (employee.role !== 'areaManager') throw new Refusal('Bạn không có quyền đánh giá hoặc duyệt mặt bằng');
  }

  // The three areas must form a chain: the district's parent is the city and the ward's parent is
  // the district. An unknown area breaks the chain and is refused too.
  function check(site: SiteContent) {
    const [city, district, ward] = [site.province_id, site.district_id, site.ward_id].map(areaOf);
    if (!city || district?.parent_id !== city.db_id || ward?.parent_id !== district.db_id)
      throw new Refusal('Khu vực của mặt bằng không hợp lệ');
    // Written as !(value > 0) so that NaN and undefined are refused along with zero and negative
    // numbers.
    if ([site.width, site.length, site.rental_area, site.rental_price].some((value) => !(value > 0)))
      throw new Refusal('Kích thước hoặc giá thuê không hợp lệ');
    return site;
  }

  // Moves a site to the step that next picks and tells whether it moved. REJECT and APPROVED are
  // final: next isn't called for them and the answer is false. On approval next takes the
  // following entry of steps, so NEW becomes SITE_LEADER and CEO becomes APPROVED.
  function decide(id: number, call: Call, next: (site: Candidate) => Candidate['step'] | undefined) {
    onlyManagers(call);
    const site = find(id);
    const step = site.step === 'REJECT' || site.step === 'APPROVED' ? undefined : next(site);
    if (step) site.step = step;
    return Boolean(step);
  }

  return {
    query: {
      siteSelection({ id, page, lat, lng, processing_steps: step, ...areas }: Search) {
        // An id overrides the other conditions and paging; an unknown one gives an empty list, not
        // a refusal.
        if (id != null) return candidates.filter(({ db_id }) => db_id === id).map(candidateRecord);
        const found = candidates.filter(
          (site) =>
            (!step || step === 'ALL' || site.step === step) &&
            (['province_id', 'district_id', 'ward_id'] as const).every(
              (area) => areas[area] == null || site[area] === areas[area],
            ),
        );
        if (lat != null && lng != null) {
          const far = (site: Candidate) =>
            distance({ latitude: lat, longitude: lng }, { latitude: site.lat, longitude: site.lng });
          // Sorting in place is harmless to the shared list, because filter has already made a new
          // array. It has to happen before paging, or just the sites within one page would be
          // ordered.
          found.sort((one, other) => far(one) - far(other));
        }
        return pageFrom1(found, page, PAGE).map(candidateRecord);
      },
      siteSelectionScoring: ({ id }: { id: number }) => scoringOf(find(id)),
    },

    mutation: {
      createSiteSelection(content: SiteContent, { files, employee }: Call) {
        // The file at place 0 is the map and later places are photos of the premises. Values get
        // one entry per criterion from the start, since scoring pairs the two by index.
        const created: Candidate = {
          ...check(content),
          ...world.newId('SiteSelection', Math.max(...candidates.map(({ db_id }) => db_id))),
          floors: 1,
          location_pictures: files.filter(({ place }) => place > 0).map(({ url }) => url),
          map_picture: files.find(({ place }) => place === 0)?.url ?? null,
          published: false,
          step: 'NEW',
          asm: null,
          leader: null,
          staff: { name: employee.name },
          values: criteria.map(unknownValue),
          figures: {},
        };
        // Goes to the front because the list runs from newest to oldest.
        candidates.unshift(created);
        return candidateRecord(created);
      },
      editSiteSelection({ id, ...content }: SiteContent & { id: number }) {
        const site = find(id);
        if (site.published) throw new Refusal('Mặt bằng này đã được publish');
        // check throws before Object.assign runs, so refused content leaves the site as it was.
        return candidateRecord(Object.assign(site, check(content)));
      },
      publishSiteSelection({ id }: { id: number }, call: Call) {
        onlyManagers(call);
        const site = find(id);
        if (site.step === 'REJECT') throw new Refusal('Mặt bằng này đã bị từ chối');
        // The rating is worked out afresh from the current values, and 'Qualified' takes a rounded
        // score of at least 65.
        if (candidateRecord(site).ratings.label !== 'Qualified')
          throw new Refusal('Mặt bằng này chưa đủ điểm để publish');
        site.published = true;
        return candidateRecord(site);
      },
      approveSiteSelection: ({ id }: { id: number }, call: Call) =>
        decide(id, call, ({ step }) => steps[steps.findIndex((other) => other === step) + 1]),
      rejectSiteSelection: ({ id }: { id: number }, call: Call) => decide(id, call, () => 'REJECT'),
      editSiteSelectionScoring(
        { id, scoring }: { id: number; scoring: { group: string; field: string; value?: string }[] },
        call: Call,
      ) {
        onlyManagers(call);
        const site = find(id);
        // Changes are gathered in a copy, so a refusal halfway through the list leaves the site's
        // values untouched.
        const values = [...site.values];
        for (const { group, field, value = '' } of scoring) {
          // Both group and field must match, because street_width occurs under accessibility and
          // under traffic. No match gives -1, and the missing criterion is then refused.
          const index = criteria.findIndex((known) => known.group === group && known.field === field);
          if (!criteria[index] || !isValue(criteria[index], value))
            throw new Refusal(`Giá trị của "${field}" không hợp lệ`);
          values[index] = value;
        }
        site.values = values;
        return scoringOf(site);
      },
    },
  };
});
