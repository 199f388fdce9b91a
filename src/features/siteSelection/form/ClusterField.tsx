import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { PickerField } from '@/components/inputs/PickerField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { PickerRow } from '@/components/lists/PickerRow';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useStoredFailure } from '@/data/storedFailure';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

interface Props {
  values: readonly string[];
  onChange: (labels: readonly string[]) => void;
  error?: string;
}

/** The surroundings of a site, of which there may be several. */
export function ClusterField({ values, onChange, error }: Props) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { clusterList, isLoading, error: failure } = useAppSelector(({ cluster }) => cluster);
  const load = () => void dispatch(actions.clusterGetListRequest());
  useEffect(() => void dispatch(actions.clusterGetListRequest()), [dispatch]);

  const clusters = listOfQuery(
    {
      data: clusterList.length > 0 || undefined,
      isLoading,
      error: useStoredFailure(failure, load),
      reload: load,
    },
    clusterList,
    ({ label }) => label,
  );
  const toggle = (label: string) =>
    onChange(values.includes(label) ? values.filter((other) => other !== label) : [...values, label]);

  return (
    <PickerField
      isForce
      title="Cluster Type"
      placeholder="Vui lòng chọn"
      value={values.join(', ')}
      error={error}
      renderPicker={(close) => (
        <BottomSheet visible title="Cluster Store" height={height * 0.6} onClose={close}>
          <RowList
            source={clusters}
            renderItem={({ label }) => (
              <PickerRow
                isSeveral
                label={label}
                isPicked={values.includes(label)}
                onPress={() => {
                  close();
                  toggle(label);
                }}
              />
            )}
          />
        </BottomSheet>
      )}
    />
  );
}
