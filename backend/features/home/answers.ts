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

/** What home asks at its start: permissions and the quiz. */
export default defineFeature((world) => {
  const takers = quizTakers(world);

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
    },
    rest: {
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
      [AppPermission.STORE_SUPPORT_HOTLINE_PERMISSION]: [...inStore, 'warehouse'],
      [AppPermission.STORE_REPORT_OOS_PERMISSION]: inStore,
      [AppPermission.WARE_HOURSE_ISSUE_REQUEST_PERMISSION]: [...inStore, 'warehouse'],
      [AppPermission.STORE_QUALITY_CONTROL_RACK_PERMISSION]: inStore,
      [AppPermission.STORE_QUALITY_CONTROL_PERMISSION]: managers,
      [AppPermission.APP_PRESCRIPTION_ORDER_PERMISSION]: inStore,
      [AppPermission.STORE_CHECK_INVENTORY_PERMISSION]: inStore,
      [AppPermission.STORE_SALE_PERMISSION]: managers,
      [AppPermission.WARE_HOURSE_RECEIVE_TRANSFER_TRACKING_PERMISSION]: ['warehouse'],
      [AppPermission.AMS]: ['areaManager'],
      [AppPermission.CONFIRM_REGIONAL_PHARMACIST]: managers,
      [AppPermission.COMPLETE_FINANCE_CHECK_INVENTORY_AREA]: managers,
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
    },
  };
});
