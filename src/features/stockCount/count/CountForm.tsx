import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { useRoute } from '@/navigation/useRoute';
import type { CountLine } from '@/store/stockCount/CountLine';

import { CountLineCard } from './CountLineCard';
import type { CountPlace } from './useCountPlace';
import { useLatestCount } from './useLatestCount';
import { useSaveCount } from './useSaveCount';
import { withCount } from './withCount';

interface Props {
  /** The product with the quantities entered so far. */
  line: CountLine;
  /** The product as the employee saw it before, if they did. */
  seen?: CountLine;
  place: CountPlace;
  onCount: (line: CountLine) => void;
}

/** Takes the quantities of a product, and saves them. */
export function CountForm({ line, seen = line, place, onCount }: Props) {
  const { goBack } = useRoute();
  const latest = useLatestCount(line, place.period?.db_id);
  const save = useSaveCount(line, place, goBack);
  return (
    <>
      <ScrollBody>
        <CountLineCard
          line={{ ...latest, storeCheckInventoryUnits: line.storeCheckInventoryUnits }}
          onCount={(unit, count) => onCount(withCount(line, unit, count))}
        />
      </ScrollBody>
      <FootBar>
        <Button text="Cập nhật" onPress={() => save(seen)} />
      </FootBar>
    </>
  );
}
