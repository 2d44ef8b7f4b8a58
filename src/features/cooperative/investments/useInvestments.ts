import { useList } from "../../../core/queries";
import { investmentProducts, memberInvestments } from "../requests";
import { useMember } from "../useMember";

/** The cooperative's investments, each with the member's share at the same position. */
export function useInvestments(index = 0) {
  const { member } = useMember(index);
  const products = useList({ ...investmentProducts(), loginedOnly: true, showError: false });
  const options = { keys: index, enabled: !!member, loginedOnly: true, showError: false };
  const { data: shares = [] } = useList({ ...memberInvestments(member?.id), ...options });
  return { ...products, data: products.data?.map((product, at) => ({ product, share: shares[at] || undefined })) };
}
