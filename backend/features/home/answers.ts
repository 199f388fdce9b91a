import { AppPermission } from '../../../src/config/AppPermission';
import { defineFeature } from '../../defineFeature';
import { record } from '../../replies';
import type { Role } from '../../world/employees';
import { quizPrograms, quizTakers } from './quizPrograms';

interface QuizAnswers {
  user_answers: { program_id: number; questions: { question_id: number; answers: number[] }[] }[];
}

const inStore: Role[] = ['pharmacist', 'storeManager', 'areaManager'];
const managers: Role[] = ['storeManager', 'areaManager'];

const isRight = (question: (typeof quizPrograms)[number]['questions'][number], chosen: number[] = []) =>
  question.answers.every(({ id, isCorrect }) => Boolean(isCorrect) === chosen.includes(id));

/** What home asks at its start: permissions, earnings and the quiz. */
export default defineFeature((world) => {
  const takers = quizTakers(world);
  const dayOf = (daysAgo: number) => world.now().subtract(daysAgo, 'day').format('YYYY-MM-DD');
  const monthOf = (monthsAgo: number) => world.now().subtract(monthsAgo, 'month').format('YYYY-MM');
  const sells = (role: Role) => inStore.includes(role);

  return {
    query: {
      apiPermission: (
        { permissions: asked }: { permissions: { name: string; type: number }[] },
        { permissions },
      ) =>
        asked
          .filter(({ name }) => permissions.includes(name))
          .map((permission) => ({
            id: `ApiPermission-${permission.name}`,
            resource_id: null,
            ...permission,
          })),
      couchDBUserContext: (_, { employee }) => ({
        host: 'localhost',
        port: 5984,
        username: employee.employee_id,
        roles: [employee.role],
        token: `documents-${employee.employee_id}`,
      }),
      commission: (_, { employee }) =>
        JSON.stringify({
          detail_latest_3_months_commission: sells(employee.role)
            ? [0, 1, 2].map((monthsAgo) => ({
                month: monthOf(monthsAgo),
                commission: 1_850_000 - monthsAgo * 120_000,
                details: [1, 2, 3].map((daysAgo) => ({
                  TransDate: dayOf(daysAgo),
                  Total: 96_000 - daysAgo * 7_000,
                })),
              }))
            : [],
          detail_latest_3_months_revenue: {},
          latest_date_commission: { date: dayOf(1), commission: 89_000 },
          latest_date_revenue: { revenue: 12_450_000 },
          latest_month_commission: { commission: 1_850_000 },
          latest_month_revenue: { revenue: 268_300_000, kpi: 82 },
        }),
      storeKpiRevenueBi: ({ StoreID }: { StoreID: string }) => [
        {
          StoreId: StoreID,
          KPINetRevenue: 1_450_000_000,
          NetRevenue: 1_189_000_000,
          percentKPI: 82,
          KPINetRevenueStar: 320_000_000,
          NetRevenueStar: 249_600_000,
          percentKPIStar: 78,
          percentKPIStar23: 71,
          medicineTarget: 600_000_000,
          medicineActual: 522_000_000,
          percentMedicineTarget: 87,
          storeTransaction: 5_200,
          transactionActual: 4_316,
          percentTransactionTarget: 83,
        },
      ],
    },
    rest: {
      'GET /commissions/commissions/date-estimate': () => record({ date: dayOf(0), commission: 64_000 }),
      'GET /commissions/commissions/month-estimate': ({ month, year }: { month: string; year: string }) =>
        record({
          month: `${year}-${month}`,
          commission: monthOf(0) === `${year}-${month}` ? 1_914_000 : 1_730_000,
        }),
      'GET /liquidation/employees/commission-star': () => record({ total_star: 1_286, commission: 643_000 }),
      'GET /liquidation/employees/liquidation-bonus': () =>
        record({
          details: [4, 3, 2, 1].map((daysAgo) => ({ date: dayOf(daysAgo), total: 12_000 + daysAgo * 1_500 })),
        }),
      'GET /salary/staff-salaries': () =>
        record({
          gross_salary: 8_200_000,
          seniority_allowance: 450_000,
          attractive_allowance: 300_000,
          responsibility_allowance: 0,
          parking_fee: 120_000,
          bonus: 500_000,
          mystery_shopper: 200_000,
          over_time: 384_000,
        }),
      'GET /store-support-hotline/orders/report-delivery': () =>
        record({ total_order: 14, commission: 210_000 }),

      'GET /question-management/program-management/get-questions': (_, { employee }) => ({
        message: 'OK',
        data: {
          programs: takers.has(employee.employee_id) ? quizPrograms : [],
        },
      }),
      'POST /question-management/store-question-user-answer': (
        { user_answers }: QuizAnswers,
        { employee },
      ) => {
        takers.delete(employee.employee_id);
        return {
          message: 'OK',
          data: quizPrograms.map(({ id, questions }) => {
            const given = user_answers.find(({ program_id }) => program_id === id)?.questions ?? [];
            const chosen = new Map(given.map(({ question_id, answers }) => [question_id, answers]));
            return {
              storeProgramId: id,
              totalCorrect: questions.filter((question) => isRight(question, chosen.get(question.id))).length,
              totalQuestion: questions.length,
            };
          }),
        };
      },
    },
    publicRest: {
      'GET /employee_app/appDataCheck.json': () => ({ device_scans_name: ['TC21', 'CT60', 'MC3300x'] }),
    },
    permissions: {
      [AppPermission.STORE_MAINTAINANCE_REQUEST_PERMISSION]: [...inStore, 'warehouse'],
      [AppPermission.STORE_SUPPORT_HOTLINE_PERMISSION]: inStore,
      [AppPermission.STORE_REPORT_OOS_PERMISSION]: inStore,
      [AppPermission.WARE_HOURSE_ISSUE_REQUEST_PERMISSION]: inStore,
      [AppPermission.STORE_QUALITY_CONTROL_RACK_PERMISSION]: inStore,
      [AppPermission.STORE_QUALITY_CONTROL_PERMISSION]: managers,
      [AppPermission.APP_PRESCRIPTION_ORDER_PERMISSION]: inStore,
      [AppPermission.STORE_CHECK_INVENTORY_PERMISSION]: inStore,
      [AppPermission.STORE_SALE_PERMISSION]: managers,
      [AppPermission.WARE_HOURSE_RECEIVE_TRANSFER_TRACKING_PERMISSION]: ['warehouse'],
      [AppPermission.AMS]: ['areaManager'],
      [AppPermission.CONFIRM_REGIONAL_PHARMACIST]: managers,
      [AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA]: ['areaManager'],
      [AppPermission.GET_STORE_AUDIT]: inStore,
      biReport: ['areaManager'],
      refundAmount: managers,
      storePosmNewPermission: inStore,
      storePosmReportPermission: managers,
      storePosmConfirmPermission: managers,
      storeUserWorkingShiftTracking: ['areaManager'],
      storeASMQualityControl: ['areaManager'],
      storeASPQualityControl: ['areaManager'],
      startStoreNSOQualityControl: ['areaManager'],
      confirmSolveStockLocationIssueRequest: managers,
      approveDifferenceQuantityItem: managers,
      updateDifferenceQuantityItem: managers,
    },
  };
});
