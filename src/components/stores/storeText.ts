import { joinKnown } from '../utils/joinKnown';

interface Place {
  code?: string | null;
  address?: string | null;
  district?: string | null;
}

/** "HCM001 - 23 Nguyễn Trãi,Quận 1", or as much of it as is known. */
export const storeText = ({ code, address, district }: Place) =>
  joinKnown([code, joinKnown([address, district], ',')]);
