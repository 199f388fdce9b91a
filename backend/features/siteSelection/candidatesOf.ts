/*
 * Builds the candidate sites of a world from its referrals and turns them into the records that
 * queries return. The premises supply address, size and rent, while step, findings and figures
 * come from the index and a seeded generator. Ratings and scores are not stored: they are computed
 * from a candidate's values on each request, so changed values show at once. The values array has
 * to stay parallel to criteria throughout.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { areaOf as findArea } from '../sites/areas';
import { referralsOf } from '../sites/referralsOf';
import { criteria, likelyValue, pointsOf, unknownValue } from './criteria';

/** From the first to the last who has to agree. */
export const steps = ['NEW', 'SITE_LEADER', 'ASM', 'FINANCE', 'CBDO', 'ROD', 'CEO', 'APPROVED'] as const;

/** What the development team writes of a site. */
export interface SiteContent {
  province_id: number;
  district_id: number;
  ward_id: number;
  street_no: string;
  street_name: string;
  lat: number;
  lng: number;
  width: number;
  length: number;
  rental_area: number;
  owner_name: string;
  owner_phone: string;
  cluster_type: string[];
  rental_price: number;
  include_vat: string;
  store_type: string;
}

export interface Candidate extends SiteContent {
  id: string;
  db_id: number;
  floors: number;
  location_pictures: string[];
  map_picture: string | null;
  published: boolean;
  /**
   * REJECT stands outside the chain in steps, so a rejected site has no following step.
   */
  step: (typeof steps)[number] | 'REJECT';
  asm: { name: string } | null;
  leader: { name: string } | null;
  staff: { name: string } | null;
  /** What was found for each of the criteria. */
  values: string[];
  /** What the site may bring; nothing before somebody has counted. */
  figures: Record<string, number>;
}

const CANDIDATES = 34;
const clusters = ['Khu dân cư', 'Chợ truyền thống', 'Văn phòng', 'Trường học', 'Bệnh viện', 'Chung cư'];
const storeTypes = ['Pharmacy', 'Drugstore', 'Super Drugstore'];

/** The sites that the development team looks at, the newest first. */
export const candidatesOf = perWorld((world: World) => {
  // The draws below share this generator, so adding, removing or moving one changes the data
  // generated after it.
  const random = createRandom(2310);
  const { areaManager } = world.people;
  const colleagues = world.employees.filter(({ role }) => role === 'areaManager');

  return referralsOf(world)
    .slice(0, CANDIDATES)
    .map((premises, index): Candidate => {
      // Drawn once per site and averaged with a new draw for each criterion, so that a site's
      // findings lean the same way. Luck 0.8 with a draw of 0.4 gives 0.6, which is 'M' for a
      // level.
      const luck = random.next();
      // Counts down from 640 to 607 over the 34 sites, matching the newest-first order.
      const db_id = 640 - index;
      // Indexes 8, 17 and 26 are rejected; the others cycle through the eight steps, so index 7 is
      // APPROVED and index 9 is SITE_LEADER.
      const step = index % 9 === 8 ? 'REJECT' : steps[index % steps.length]!;
      // The transaction figures below derive from this number: 100 gives 40 in the morning, 60 in
      // the afternoon, 130 after six months and 160 at most.
      const transactions = random.whole(70, 160);
      const basket = random.whole(110, 190) * 1000;
      return {
        id: `SiteSelection-${db_id}`,
        db_id,
        province_id: premises.city_id,
        district_id: premises.district_id,
        ward_id: premises.ward_id,
        street_no: premises.street_no,
        street_name: premises.street_name,
        lat: premises.lat!,
        lng: premises.lng!,
        width: premises.width,
        length: premises.length,
        rental_area: premises.rental_area,
        floors: random.whole(1, 4),
        owner_name: premises.owner_name || 'Nguyễn Thị Hoa',
        owner_phone: premises.owner_phone,
        cluster_type: [clusters[index % 6]!, clusters[(index + 2) % 6]!].slice(0, 1 + (index % 2)),
        rental_price: premises.rental_price,
        include_vat: index % 3 ? 'Individual' : 'Corporate',
        store_type: storeTypes[index % 3]!,
        location_pictures: ['Chính diện', 'Bên phải', 'Bên trái'].map((view) =>
          world.picture(`${view} ${db_id}`),
        ),
        map_picture: index % 4 ? world.picture(`Bản đồ ${db_id}`) : null,
        published: index % 7 === 6,
        step,
        asm: { name: areaManager.name },
        leader: { name: random.oneOf(colleagues).name },
        staff: { name: premises.staff.name },
        values: criteria.map((criterion) =>
          step === 'NEW' ? unknownValue(criterion) : likelyValue(criterion, (luck + random.next()) / 2),
        ),
        figures: {
          residential_existing: random.whole(8, 60) * 100,
          morning_shift: Math.round(transactions * 0.4),
          afternoon_shift: Math.round(transactions * 0.6),
          transaction_3_month: transactions,
          transaction_6_month: Math.round(transactions * 1.3),
          transaction_max: Math.round(transactions * 1.6),
          abv_area_3_month: basket,
          abv_area_6_month: basket + 6_000,
          abv_area_max: basket + 15_000,
          abv_store_3_month: basket - 8_000,
          abv_store_6_month: basket + 2_000,
          abv_store_max: basket + 11_000,
        },
      };
    });
});

/**
 * Lower bounds, both inclusive: 65 is already 'Qualified' and 45 already 'Promising'.
 */
const QUALIFIED = 65;
const PROMISING = 45;

/**
 * Rounds the sum before comparing it, so 64.6 points become 65 and count as 'Qualified'. Values
 * are matched to criteria by position.
 */
function ratingOf({ values }: Candidate) {
  const points = criteria.reduce((sum, criterion, index) => sum + pointsOf(criterion, values[index]!), 0);
  const score = Math.round(points);
  return {
    score,
    label: score >= QUALIFIED ? 'Qualified' : score >= PROMISING ? 'Promising' : 'Unqualified',
  };
}

/**
 * Gives undefined for an unknown area, which candidateRecord tolerates through its optional
 * chaining.
 */
function areaOf(wanted: number) {
  const area = findArea(wanted);
  return area && { id: `SiteSelectionArea-${wanted}`, db_id: wanted, name: area.name };
}

/** A site as the service gives it. */
export function candidateRecord(candidate: Candidate) {
  // The raw values are held back, as scoringOf presents them per criterion. Figures are spread
  // flat into the record; a newly created site has none, so those fields are absent there.
  const { values: _, figures, ...facts } = candidate;
  const [city, district, ward] = [candidate.province_id, candidate.district_id, candidate.ward_id].map(
    areaOf,
  );
  const street = `${candidate.street_no} ${candidate.street_name}`;
  return {
    ...facts,
    ...figures,
    city,
    district,
    ward,
    address: [street, ward?.name, district?.name, city?.name].join(', '),
    ratings: ratingOf(candidate),
  };
}

/** The criteria with what was found at one site. */
export const scoringOf = ({ db_id, values }: Candidate) =>
  criteria.map((criterion, index) => {
    // A number earns its share of the standard, capped at full points: 600 motorbikes against 900
    // bring 8 of 12. A level loses half for each step away, so 'M' where 'L' is wanted brings 5 of
    // 10.
    const points = pointsOf(criterion, values[index]!);
    return {
      id: `SiteSelectionScoring-${db_id}-${index}`,
      db_id: db_id * 100 + index,
      group: criterion.group,
      field: criterion.field,
      std: criterion.std,
      site: values[index],
      point_std: criterion.points,
      point_site: points,
      scores_site: points,
      point_final: points,
    };
  });
