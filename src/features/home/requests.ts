import type { Call } from "../../core/request";

/** A promotion of the institution. A tap on its picture opens it as an article. */
export interface Banner {
  id: number | string;
  image: string;
  name: string;
  /** The text of the article, in HTML. */
  description: string;
}

export const banners = (): Call<Banner[]> => ({ name: "banner_home", endpoint: "endpointIslam", url: "banner/list" });
