import { useList, useQuery } from "../../../core/queries";
import { investmentProducts, memberInvestments } from "../requests";
import { useMember } from "../useMember";

/** The cooperative's investments, each with the member's share at the same position. */
export function useInvestments(index = 0) {
  const { read: members, member } = useMember(index);
  const products = useList({ ...investmentProducts(), loginedOnly: true, showError: false });
  const options = { keys: index, enabled: !!member, loginedOnly: true, showError: false };
  // By position: as a list it would lose its empty places, and a share would stand with another product.
  const shares = useQuery({ ...memberInvestments(member?.id), ...options });
  // Without the shares a product would look like one that the member has no part of.
  const missing = [members, products, ...(member ? [shares] : [])].find(({ data }) => data === undefined);
  const { error, refetch, isFetching } = missing ?? products;
  const data = products.data?.map((product, at) => ({ product, share: shares.data?.[at] || undefined }));
  return { error, refetch, isFetching, data: missing ? undefined : data };
}
