import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyView } from '@/components/states/EmptyView';
import { LoadingView } from '@/components/states/LoadingView';
import { groupByForSectionList } from '@/components/utils/groupByForSectionList';

import { sectionOfCriterion } from '../sectionOfCriterion';
import type { CheckKind } from '../CheckKind';
import { Planogram } from '../racks/Planogram';
import { SaveDialog } from './SaveDialog';
import { useCheckRun } from './useCheckRun';

/** The checklist that an inspector walks through the store with. Whatever is said in it is kept at once. */
export function CheckRun({ kind }: { kind: CheckKind }) {
  const check = useCheckRun(kind);
  const { run, store, actions, showSaving } = check;
  const { Criterion } = kind.marks;
  const sections = groupByForSectionList(run.data, sectionOfCriterion);

  function content() {
    if (run.isLoading) return <LoadingView />;
    if (run.data.length === 0) return <EmptyView text={store ? undefined : 'Vui lòng cập nhật cửa hàng'} />;
    return (
      <ScrollBody>
        {sections.map(({ title, data }, index) => (
          <CollapsibleSection key={title} title={title} startsOpen={index === 0}>
            {data.map((criterion) => (
              <Criterion key={criterion.db_id} criterion={criterion} actions={actions} />
            ))}
          </CollapsibleSection>
        ))}
        {kind.racks ? (
          <Planogram racks={run.racks.map(({ file_name, file }) => ({ file_name, file }))} />
        ) : null}
      </ScrollBody>
    );
  }

  return (
    <BarFrame
      title={[kind.title, store?.code].filter(Boolean).join('-')}
      rightView={<BarButton text="Lưu" disabled={!run.curentCheck} onPress={() => showSaving(true)} />}
    >
      {content()}
      {run.showModal ? <SaveDialog marks={kind.marks} {...check} /> : null}
    </BarFrame>
  );
}
