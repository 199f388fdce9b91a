import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { RadioChoices } from '@/components/inputs/RadioChoices';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

import type { OrderType } from './useOrderChoices';

interface Props {
  types: readonly OrderType[];
  value: number | undefined;
  onChange: (value: number) => void;
  /** The load of the types, whose failure shows here. */
  query: Pick<GraphQuery<unknown>, 'error' | 'reload'>;
}

function groupsOf(types: readonly OrderType[]) {
  const groups = new Map<string, OrderType[]>();
  for (const type of types) {
    if (type.group_name == null) continue;
    groups.set(type.group_name, [...(groups.get(type.group_name) ?? []), type]);
  }
  return [...groups];
}

/** What became of the prescription: types of one group stand together under its name, the others below. */
export const OrderTypeGroupSection = ({ types, value, onChange, query }: Props) => (
  <FieldCard>
    <FieldTitle title="Tình trạng" />
    {groupsOf(types).map(([name, grouped]) => (
      <CollapsibleSection key={name} title={name}>
        <RadioChoices
          choices={grouped.map((type) => ({ value: type.value, label: type.label_in_group }))}
          value={value}
          onChange={onChange}
        />
      </CollapsibleSection>
    ))}
    <RadioChoices
      choices={types.filter(({ group_name }) => group_name == null)}
      value={value}
      onChange={onChange}
    />
    {query.error && !isAlreadyShown(query.error) ? <LoadFailedRow onRetry={query.reload} /> : null}
  </FieldCard>
);
