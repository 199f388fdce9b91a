/** The services give ids as numbers or as texts. */
export type QuizId = number | string;

export interface QuizAnswer {
  id: QuizId;
  answer: string;
  /** 1 marks a right answer. */
  isCorrect?: number;
}

export interface QuizQuestion {
  id: QuizId;
  question: string;
  answers: QuizAnswer[];
}

export interface QuizProgram {
  id: QuizId;
  name: string;
  type?: string | null;
  questions: QuizQuestion[];
}

export interface QuizResult {
  storeProgramId: QuizId;
  totalCorrect: number;
  totalQuestion: number;
}

/** What the employee has chosen, in the order of choosing. */
export type QuizRecord = readonly {
  program_id: QuizId;
  questions: readonly { question_id: QuizId; answers: readonly QuizId[] }[];
}[];
