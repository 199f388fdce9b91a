import type { ConfigType, UnitType } from 'dayjs';
import dayjs from 'dayjs';

const compareBy =
  (...units: UnitType[]) =>
  (a: ConfigType, b: ConfigType) => {
    const [first, second] = [dayjs(a), dayjs(b)];
    const unit = units.find((each) => first.get(each) !== second.get(each));
    return unit ? Math.sign(first.get(unit) - second.get(unit)) : 0;
  };

/** 1 when the first is later, -1 when it is earlier, else 0. No screen uses these. */
export const compareDate = compareBy('year', 'month', 'date');
export const compareTime = compareBy('hour', 'minute');
export const compareTimeAndDate = compareBy('year', 'month', 'date', 'hour', 'minute');
