export interface UploadFile {
  uri: string;
  name: string;
  type: string;
}
