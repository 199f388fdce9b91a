/** A feature's illustrated guide, as `GUIDE_SCREEN` draws it. */
export interface GuideData {
  module_name: string;
  /** The introduction; may be empty. */
  des_1: string;
  data: GuideSection[];
}

export interface GuideSection {
  title: string;
  data: GuideStep[];
}

export interface GuideStep {
  /** "Bước 1", or what the step is about. */
  name: string;
  images: GuideImage[];
}

export interface GuideImage {
  topContent: string;
  bottomContent: string;
  url: string;
}

/** What `GUIDE_SCREEN` is opened with. */
export interface GuideParams {
  data: GuideData;
  /** Turns a scanner's camera on again; called with true when the guide closes. */
  showCamera?: (isOn: boolean) => void;
}
