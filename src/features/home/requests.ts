import type { Call } from "../../core/request";

/** A promotion; a tap on its picture opens it as an article. */
export interface Banner {
  id: number | string;
  image: string;
  name: string;
  /** HTML. */
  description: string;
}

export const banners = (): Call<Banner[]> => ({ name: "banner_home", endpoint: "endpointIslam", url: "banner/list" });
