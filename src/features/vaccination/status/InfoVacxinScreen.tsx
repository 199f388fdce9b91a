import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { BackButton } from '@/components/frame/BackButton';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Page } from '@/components/frame/Page';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useCallQuery } from '@/data/useCallQuery';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { FactsCard } from '../FactsCard';
import { phaseTime } from '../phaseTime';
import { GetInfoVacxin, GetRegisterVacxin } from '../vaccinationService';
import { StatusCard } from './StatusCard';
import { vaccinationStatus } from './vaccinationStatus';

/** The employee's own vaccination: how it stands, the doses, and what was registered for. */
export function InfoVacxinScreen() {
  const { employee_id: staffId = '', name = '' } = useAppSelector((state) => state.user);
  const records = useCallQuery(GetInfoVacxin, { staffId });
  const registrations = useCallQuery(GetRegisterVacxin, { staffId });
  const today = useToday();
  const dispatch = useAppDispatch();

  function reload() {
    records.reload();
    registrations.reload();
  }
  const query = { ...records, isLoading: records.isLoading || registrations.isLoading, reload };
  const params = { onRefresh: reload };

  return (
    <Page backgroundColor={Colors.f7f7f9}>
      <HeaderBar
        backgroundColor={Colors.white}
        rightView={<BackButton materialIcon="close" size={30} color={Colors.charcoal_grey} />}
      />
      <RecordView query={query} record={records.data}>
        {([record]) => {
          const doses = record?.injectionVaccineInfo ?? [];
          return (
            <>
              <StatusCard name={name} {...vaccinationStatus(record, today)} />
              {doses.length === 0 && registrations.data?.length === 0 ? (
                <EmptyView
                  icon="needle"
                  text="Chưa được tiêm vaccine, vui lòng đăng kí tiêm. Nếu đã tiêm vaccine rồi vui lòng cập nhật thông tin của bạn."
                />
              ) : (
                <>
                  {record ? <Heading text="Thông tin Vaccine" /> : null}
                  {doses.map(({ address, type, date }, index) => (
                    <InjectionCard
                      key={index}
                      title={`Thông tin mũi ${index + 1}`}
                      place={address}
                      vaccine={type}
                      time={dateText(date, 'DD/MM/YYYY')}
                    />
                  ))}
                  <Heading text="Thông tin Đăng ký" />
                  {registrations.error && !isAlreadyShown(registrations.error) ? (
                    <LoadFailedRow onRetry={registrations.reload} />
                  ) : null}
                  {registrations.data?.length === 0 ? (
                    <Text color={Colors.warm_grey}>Bạn chưa đăng ký đợt tiêm nào</Text>
                  ) : null}
                  {registrations.data?.map((registration) => (
                    <InjectionCard
                      key={registration.idPhaseInjection}
                      title="Thông tin đăng kí tiêm"
                      place={registration.addressInjection}
                      vaccine={registration.typeVaccine}
                      time={phaseTime(registration.timeInjection)}
                    />
                  ))}
                </>
              )}
            </>
          );
        }}
      </RecordView>
      <View style={styles.buttons}>
        <Button
          text="Đăng kí tiêm vaccine"
          onPress={() =>
            dispatch(actions.navChangeScreen({ screenName: 'REGISTER_VACXIN_SCREEN', ...params }))
          }
        />
        <Button
          text="Cập nhật thông tin tiêm vaccine"
          color={Colors.green_25_172_0}
          onPress={() => dispatch(actions.navChangeScreen({ screenName: 'UPDATE_VACXIN_SCREEN', ...params }))}
        />
      </View>
    </Page>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Title role="heading" size={FontSizes.h18} style={styles.heading}>
    {text}
  </Title>
);

interface Injection {
  title: string;
  place: string;
  vaccine: string;
  time: string;
}

const InjectionCard = ({ title, place, vaccine, time }: Injection) => (
  <FactsCard title={title} facts={{ 'Điểm tiêm': place, 'Loại Vaccine': vaccine, 'Ngày tiêm': time }} />
);

const styles = StyleSheet.create({
  heading: { paddingTop: 18, paddingBottom: 6 },
  buttons: { paddingHorizontal: pageInset, paddingTop: 4, backgroundColor: Colors.white },
});
