import { useRef, useState } from 'react';

import type { SiteSelectionGetByIdQuery } from '@/__generated__/SiteSelectionGetByIdQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { TabView, type TabHandle } from '@/components/tabs/TabView';
import { useEdits } from '@/components/utils/useEdits';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useNews } from '@/data/once/newsOf';
import { GUIDE_SITE_SELECTION } from '@/features/help/shared/guides/GUIDE_SITE_SELECTION';
import { uploadsOf } from '@/features/sites/shared/PremisesPhotos';
import { useLocationPicker } from '@/features/sites/shared/useLocationPicker';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { PUBLISHED, siteByIdQuery, type WholeSite } from '../siteById';
import { siteNews } from '../siteNews';
import { SiteABVContainer, SiteTransactionContainer } from './LaterFigures';
import { editSite, useSiteCreation } from './saveSite';
import { checkAndCreateVariablesWhenCreateSite, emptyForm, formOf, type SiteForm } from './SiteForm';
import { SiteInfomationContainer } from './SiteInfomationContainer';
import { SiteOwnerContainer } from './SiteOwnerContainer';

export interface SiteFormParams {
  /** The site to mend; without it the form is for a new one. */
  db_id?: number;
  /** Called when the site has been saved and the form has closed: what is saved is seen in the whole list. */
  resetList?: () => void;
}

/** Adds a site that may become a store, or mends what is known of one. */
export function SiteCreateScreen() {
  const { db_id } = useRoute<'SITE_CREATE_SCREEN'>().params;
  return (
    <ScreenFrame title="Mặt bằng mới" guide={GUIDE_SITE_SELECTION}>
      {db_id === undefined ? <SiteFormTabs /> : <KnownSite id={db_id} />}
    </ScreenFrame>
  );
}

/** Nothing can be typed before the site is there: the form would replace it. */
function KnownSite({ id }: { id: number }) {
  const query = useGraphQuery<SiteSelectionGetByIdQuery>(siteByIdQuery, { id }, { force: true });
  const [loaded] = query.data?.siteSelection ?? [];
  // What others have changed is shown when it matters, and said: not while somebody types.
  const [site, setSite] = useState(loaded);
  if (loaded && !site) setSite(loaded);
  useNews(siteNews, (changed) => changed?.db_id === id && setSite(changed));
  if (site?.published) return <EmptyView icon="lock-outline" text={PUBLISHED} />;
  return site ? (
    <SiteFormTabs site={site} />
  ) : (
    <RecordView query={query} record={site} emptyText="Không tìm thấy mặt bằng này">
      {() => null}
    </RecordView>
  );
}

function SiteFormTabs({ site }: { site?: WholeSite }) {
  const { params, goBack } = useRoute<'SITE_CREATE_SCREEN'>();
  const { form, edit, isEdited, movedOn, reset } = useEdits<SiteForm>(site ? formOf(site) : emptyForm);
  useConfirmLeave(isEdited);
  const isNew = !site;
  const openMap = useLocationPicker(form, edit, { opensAtOnce: isNew });
  const tabs = useRef<TabHandle>(null);
  const { tell } = useOverlay();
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

  const save = () =>
    submit<unknown>({
      send: () => {
        const content = checkAndCreateVariablesWhenCreateSite(form, (tab) => tabs.current?.open(tab));
        if (!content) return undefined;
        return site ? editSite(site, content) : create({ content, images: uploadsOf(form, form.photos) });
      },
      onSent: (saved) => {
        if (site && saved) reset();
        tellSaved();
      },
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
                onChange={edit}
                movedOn={movedOn}
                onOpenMap={openMap}
                hasFixedPhotos={!isNew}
              />
            ),
          },
          {
            title: 'site Owner',
            content: <SiteOwnerContainer form={form} onChange={edit} movedOn={movedOn} />,
          },
          { title: 'transaction', content: <SiteTransactionContainer /> },
          { title: 'abv', content: <SiteABVContainer /> },
        ]}
      />
      <FootBar>
        <Button text="Lưu" onPress={() => void save()} />
      </FootBar>
    </>
  );
}
