import type { ComponentProps } from "react";
import { Picture } from "../../../components/look/Picture";
import { campaignPicture } from "../../../settings/environment";

const stockPicture = require("../../../assets/wali_asuh/ziswaf.png");

/** A campaign's own picture, or the one that stands for those without. */
export const CampaignPicture = ({ source, ratio, style }: { ratio: number } & ComponentProps<typeof Picture>) => (
  <Picture source={source || campaignPicture || stockPicture} style={[{ width: "100%", aspectRatio: ratio }, style]} />
);
