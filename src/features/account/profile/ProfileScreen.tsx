import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { ProfileNewQuery, ProfileNewQuery$data } from '@/__generated__/ProfileNewQuery.graphql';
import type { ProfileUpdateAvatarMutation } from '@/__generated__/ProfileUpdateAvatarMutation.graphql';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { addFromCamera, addOneFromLibrary } from '@/components/media/addPhotos';
import { AvatarPickerSheet } from '@/components/media/AvatarPickerSheet';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { runOperation } from '@/data/graphql/runOperation';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { changeOnce } from '@/data/once/changeOnce';
import { hasRun } from '@/data/once/hasRun';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ProfileInfoView } from './ProfileInfoView';

const query = graphql`
  query ProfileNewQuery {
    user {
      id
      db_id
      name
      email
      employee_id
      avatar
      phone
      start_date
      identity_card
      ethnic
      gender
      address
      birthday
      position
      marital_status
      education
      qualification
      pharmacist_license
      work_place
      id_card_issuance_date
      id_card_issuance_place
      temp_address
    }
  }
`;

const mutation = graphql`
  mutation ProfileUpdateAvatarMutation($avatar: String) {
    erpUserUpdateAvatar(avatar: $avatar)
  }
`;

type Profile = NonNullable<ProfileNewQuery$data['user']>;

const asAvatar = { crop: 'circle', within: 150, quality: 0.5 } as const;

/** The employee's own record, and the way to a new picture. */
export function ProfileScreen() {
  const dispatch = useAppDispatch();
  const { notice, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const { data, isLoading, error, reload } = useGraphQuery<ProfileNewQuery>(query, {});
  const [isChoosing, setChoosing] = useState(false);
  const [isSending, setSending] = useState(false);

  /** The picture is shown from where the service keeps it: the phone's own file may be gone tomorrow. */
  const show = (user?: Profile) => user && dispatch(actions.updateAvatar({ avatar: user.avatar ?? null }));

  async function send(seen: Profile, avatar: UploadFile) {
    setSending(true);
    try {
      await changeOnce<Profile, Profile, true>({
        name: 'own picture',
        content: avatar.uri,
        look: async () => (await runOperation<ProfileNewQuery>(query, {})).user,
        seen,
        // Whatever picture is there, also of an earlier try: this one replaces it.
        watch: () => 'any',
        markOf: ({ avatar: before }) => before ?? null,
        isDone: (now, before) => (now.avatar ?? null) !== before,
        send: async () => hasRun(await runOperation<ProfileUpdateAvatarMutation>(mutation, {}, { avatar })),
        news: { tell: show },
      });
      // Elsewhere it would seem to be about what is being filled in there.
      whenOnTop(() => notice('Cập nhật thành công'));
    } catch (failure) {
      tellFailure(failure, { title: 'Ảnh đại diện' });
    }
    setSending(false);
  }

  async function choose(pick: typeof addFromCamera) {
    setChoosing(false);
    const [picture] = await pick(asAvatar);
    if (picture && data?.user) await send(data.user, picture);
  }

  return (
    <>
      <ScreenFrame title="Thông tin cá nhân">
        {data?.user ? (
          <ProfileInfoView user={data.user} isSending={isSending} onChangeAvatar={() => setChoosing(true)} />
        ) : error ? (
          <LoadFailed error={error} onRetry={reload} />
        ) : isLoading ? (
          <PageSpinner />
        ) : (
          <EmptyRetryView description="Chưa có thông tin của bạn" onRetryPress={reload} />
        )}
      </ScreenFrame>
      <AvatarPickerSheet
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onPickWithCamera={() => void choose(addFromCamera)}
        onPick={() => void choose(addOneFromLibrary)}
      />
    </>
  );
}
