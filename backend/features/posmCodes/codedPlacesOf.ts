import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { placesOf, type Place } from '../posm/placesOf';

interface Material {
  name: string;
  vn_name: string;
  images: string[];
  start_time: string;
  end_time: string;
  description: string;
  width: number | null;
  height: number | null;
}

/** A place as the main service knows it: with its code on the wall or not, and its material. */
export interface CodedPlace {
  place: Place;
  hasCode: boolean;
  material: Material | null;
  /** Missing while the material is still to be put up. */
  tracking: { images: string[]; user: Employee; created_at: string } | null;
  /** What is to hang here next, while the old material still does. */
  next: Material | null;
}

const TIME = 'YYYY-MM-DD HH:mm:ss';

/** The same places as the POSM service has, made when somebody first asks for those of a store. */
export const codedPlacesOf = perWorld((world: World) => {
  const known = new Map<Store, CodedPlace[]>();

  function create(place: Place, index: number): CodedPlace {
    const { campaign, isStuck } = place;
    const material = campaign && {
      name: campaign.name,
      vn_name: campaign.name,
      images: campaign.images_campaign.map(({ image_url }) => image_url),
      start_time: `${campaign.start_time} 08:00:00`,
      end_time: `${campaign.end_time} 22:00:00`,
      description: `Chương trình của ${campaign.brands.map(({ name }) => name).join(', ')}`,
      width: place.width,
      height: place.height,
    };
    return {
      place,
      hasCode: index % 4 !== 1,
      material,
      next:
        world.isAwkward && isStuck && material ? { ...material, name: `${material.name} (mẫu mới)` } : null,
      tracking: isStuck
        ? {
            images: place.images_actual.map(({ image_url }) => image_url),
            user: world.staffOf(place.store, 'pharmacist')[0]!,
            created_at: world.now().subtract(index, 'day').format(TIME),
          }
        : null,
    };
  }

  return (store: Store) => {
    const places = known.get(store) ?? placesOf(world)(store).map(create);
    known.set(store, places);
    return places;
  };
});
