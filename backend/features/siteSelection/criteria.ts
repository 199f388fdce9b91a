interface Criterion {
  group: string;
  field: string;
  /** The value of a good site. */
  std: string;
  points: number;
}

const criterion = (group: string, field: string, std: string, points: number): Criterion => ({
  group,
  field,
  std,
  points,
});

/** What a site is judged by: a hundred points in all. */
export const criteria: readonly Criterion[] = [
  criterion('accessibility', 'two_way_street', 'true', 6),
  criterion('accessibility', 'parking_space', 'H', 8),
  criterion('accessibility', 'street_width', '12', 6),
  criterion('traffic', 'motorbikes_per_hour', '900', 12),
  criterion('traffic', 'pedestrians', 'M', 8),
  criterion('traffic', 'street_width', '8', 5),
  criterion('rental_rate', 'long_lease', 'true', 8),
  criterion('rental_rate', 'rent_level', 'M', 7),
  criterion('visibility', 'street_corner', 'true', 8),
  criterion('visibility', 'sign_width', '6', 7),
  criterion('competition', 'pharmacies_nearby', 'L', 10),
  criterion('legal', 'land_certificate', 'true', 10),
  criterion('legal', 'building_permit', 'true', 5),
];

const LEVELS = 'LMH';

const isFlag = ({ std }: Criterion) => std === 'true';
const isLevel = ({ std }: Criterion) => LEVELS.includes(std);

/** How much of its points a value earns. */
function share(wanted: Criterion, value: string) {
  if (!value) return 0;
  if (isFlag(wanted)) return Number(value === 'true');
  if (isLevel(wanted)) return 1 - Math.abs(LEVELS.indexOf(value) - LEVELS.indexOf(wanted.std)) / 2;
  return Math.min(1, Number(value) / Number(wanted.std));
}

export const pointsOf = (wanted: Criterion, value: string) =>
  Math.round(share(wanted, value) * wanted.points * 10) / 10;

export function isValue(wanted: Criterion, value: string) {
  if (isFlag(wanted)) return ['true', 'false'].includes(value);
  if (isLevel(wanted)) return ['', ...LEVELS].includes(value);
  return Number(value) >= 0;
}

/** Of a site where nobody has looked yet. */
export const unknownValue = (wanted: Criterion) => (isFlag(wanted) ? 'false' : '');

/** What somebody might have found; `luck` is from 0 to 1. */
export function likelyValue(wanted: Criterion, luck: number) {
  if (isFlag(wanted)) return String(luck > 0.3);
  if (isLevel(wanted)) return LEVELS[Math.min(2, Math.floor(luck * 3))]!;
  return String(Math.round(Number(wanted.std) * (0.5 + luck)));
}
