import { images } from "../../../assets/images";
import { Icons } from "../../../components/look/Icons";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { capitalizeNames } from "../../../helpers/text";
import type { LoanMerchant } from "./records";

/** A merchant who sells on credit. */
export function StoreItem({ data, onPress }: { data: LoanMerchant; onPress?: () => void }) {
  const { name, branch_name, type, icon } = data;
  const kind = type === "online" ? "Marketplace" : "Merchant";
  return (
    <Row
      left={<Picture source={icon || images.not_found} label="" fit="contain" style={{ width: 40, height: 40 }} />}
      title={branch_name || name}
      lines={[branch_name ? `${kind} | ${capitalizeNames(name)}` : kind]}
      right={onPress && <Icons.Feather name="chevron-right" size={18} color="gray" />}
      onPress={onPress}
    />
  );
}
