import { useRef, useState } from 'react';

import type { SiteSelectionGetByIdQuery } from '@/__generated__/SiteSelectionGetByIdQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { TabView, type TabHandle } from '@/components/tabs/TabView';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_SITE_SELECTION } from '@/features/help/shared/guides/GUIDE_SITE_SELECTION';
import { uploadsOf } from '@/features/sites/shared/PremisesPhotos';
import { useLocationPicker } from '@/features/sites/shared/useLocationPicker';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { PUBLISHED, siteByIdQuery } from '../siteById';
import { SiteABVContainer, SiteTransactionContainer } from './LaterFigures';
import { editSite, useSiteCreation } from './saveSite';
import { checkAndCreateVariablesWhenCreateSite, emptyForm, formOf, type SiteForm } from './SiteForm';
import { SiteInfomationContainer } from './SiteInfomationContainer';
import { SiteOwnerContainer } from './SiteOwnerContainer';

export interface SiteFormParams {
  /** The site to mend; without it the form is for a new one. */
  db_id?: number;
  /** Called when the site has been saved and the form has closed. */
  resetList?: () => void;
}

/** Adds a site that may become a store, or mends what is known of one. */
export function SiteCreateScreen() {
  const { db_id } = useRoute<'SITE_CREATE_SCREEN'>().params;
  return (
    <ScreenFrame title="Mặt bằng mới" guide={GUIDE_SITE_SELECTION}>
      {db_id === undefined ? <SiteFormTabs startsWith={emptyForm} /> : <KnownSite id={db_id} />}
    </ScreenFrame>
  );
}

/** Nothing can be typed before the site is there: the form would replace it. */
function KnownSite({ id }: { id: number }) {
  const query = useGraphQuery<SiteSelectionGetByIdQuery>(siteByIdQuery, { id }, { force: true });
  const [now] = query.data?.siteSelection ?? [];
  // The site may become another one meanwhile: what was changed is measured by what was there at first.
  const [site, setSite] = useState(now);
  if (now && !site) setSite(now);
  if (site?.published) return <EmptyView icon="lock-outline" text={PUBLISHED} />;
  return site ? (
    <SiteFormTabs id={id} startsWith={formOf(site)} />
  ) : (
    <RecordView query={query} record={site} emptyText="Không tìm thấy mặt bằng này">
      {() => null}
    </RecordView>
  );
}

interface FormProps {
  id?: number;
  startsWith: SiteForm;
}

function SiteFormTabs({ id, startsWith }: FormProps) {
  const { params, goBack } = useRoute<'SITE_CREATE_SCREEN'>();
  const [form, setForm] = useState(startsWith);
  const [isEdited, setIsEdited] = useState(false);
  useConfirmLeave(isEdited);
  function edit(changeOf: (held: SiteForm) => Partial<SiteForm>) {
    setIsEdited(true);
    setForm((held) => ({ ...held, ...changeOf(held) }));
  }
  const change = (part: Partial<SiteForm>) => edit(() => part);
  const isNew = id === undefined;
  const openMap = useLocationPicker(form, edit, { opensAtOnce: isNew });
  const tabs = useRef<TabHandle>(null);
  const { ask, tell } = useOverlay();
  const create = useSiteCreation();
  const submit = useSubmit();

  const tellSaved = () =>
    tell({
      title: 'Thông báo',
      message: isNew ? 'Thêm mới thành công' : 'Cập nhật thành công',
      button: 'Đồng ý',
      onClose: () => {
        goBack();
        params.resetList?.();
      },
    });

  /** `known` is what the site was like before the changes. */
  const save = (known: SiteForm) =>
    submit<SiteForm | null>({
      send: () => {
        const content = checkAndCreateVariablesWhenCreateSite(form, (tab) => tabs.current?.open(tab));
        if (!content) return undefined;
        if (!isNew) return editSite(id, content, known);
        return create({ content, images: uploadsOf(form, form.photos) }).then(() => null);
      },
      onSent: (changed) =>
        changed
          ? ask({
              message: 'Mặt bằng này vừa được người khác sửa. Bạn vẫn muốn lưu thông tin của mình?',
              yes: 'Lưu',
              no: 'Hủy',
              onYes: () => void save(changed),
            })
          : tellSaved(),
      failure: {
        fallback: isNew ? 'Thêm mới thất bại vui lòng kiểm tra lại !' : 'Cập nhật thất bại !',
        button: 'Đồng ý',
      },
    });

  return (
    <>
      <TabView
        ref={tabs}
        tabs={[
          {
            title: 'Site information',
            content: (
              <SiteInfomationContainer
                form={form}
                onChange={change}
                onOpenMap={openMap}
                hasFixedPhotos={!isNew}
              />
            ),
          },
          { title: 'site Owner', content: <SiteOwnerContainer form={form} onChange={change} /> },
          { title: 'transaction', content: <SiteTransactionContainer /> },
          { title: 'abv', content: <SiteABVContainer /> },
        ]}
      />
      <FootBar>
        <Button text="Lưu" onPress={() => void save(startsWith)} />
      </FootBar>
    </>
  );
}
