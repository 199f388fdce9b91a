import type { UploadFile } from '@/data/UploadFile';

/** What a multipart form takes as a file: on a phone, the record itself. */
export const formFile = async (file: UploadFile): Promise<Blob> => file as unknown as Blob;
