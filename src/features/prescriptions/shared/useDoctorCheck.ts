import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { isRefusal } from '@/data/NoAnswerError';

import { CheckDoctorIdApi } from '../prescriptionApi';

export interface CheckedDoctor {
  /** The code as it was typed or scanned. */
  code: string;
  doctor_id: string;
  /** Null when nobody could tell. */
  isValid: boolean | null;
  name?: string;
}

const PAUSE = 1000;
const VALID = 2;

async function ask(code: string): Promise<CheckedDoctor> {
  try {
    const { status, doctor_id, name } = await CheckDoctorIdApi({ id: code });
    return { code, doctor_id: doctor_id || code, isValid: status === VALID, name };
  } catch (error) {
    return { code, doctor_id: code, isValid: isRefusal(error) ? false : null };
  }
}

/** The prescribing doctor's code, and what the service says of the very code that stands in the field. */
export function useDoctorCheck() {
  const [code, setCode] = useState('');
  const [last, setLast] = useState<CheckedDoctor | null>(null);
  const underWay = useRef<{ code: string; answer: Promise<CheckedDoctor> } | null>(null);
  const checked = last?.code === code ? last : null;
  /** What the service has said; nothing, where it could not be asked. */
  const known = checked?.isValid == null ? null : checked;

  function check(wanted: string): Promise<CheckedDoctor> {
    if (underWay.current?.code === wanted) return underWay.current.answer;
    const answer = ask(wanted);
    underWay.current = { code: wanted, answer };
    void answer.then((doctor) => {
      if (underWay.current?.answer !== answer) return;
      underWay.current = null;
      setLast(doctor);
    });
    return answer;
  }

  const checkNow = () => {
    if (code.trim() && !known) void check(code);
  };
  const checkAfterPause = useEffectEvent(checkNow);
  useEffect(() => {
    const timer = setTimeout(() => checkAfterPause(), PAUSE);
    return () => clearTimeout(timer);
  }, [code]);

  return {
    code,
    checked,
    type: setCode,
    scan(scanned: string) {
      setCode(scanned);
      void check(scanned);
    },
    finishTyping() {
      Keyboard.dismiss();
      checkNow();
    },
    /** What to send: it waits for a check that is under way, and makes one that is still missing. */
    settle: async (): Promise<CheckedDoctor> => {
      if (!code.trim()) return { code, doctor_id: code, isValid: null };
      return known ?? check(code);
    },
  };
}

export type DoctorCheck = ReturnType<typeof useDoctorCheck>;
