import { Images } from "../../../assets/illustrations/cooperative";
import { PressName } from "../../../components/look/PressArea";
import { Text } from "../../../core/theme";
import { Share } from "../investments/Share";
import { useInvestments } from "../investments/useInvestments";
import type { CoopInvestment, MemberInvestment } from "../records";
import { Strip, StripTile } from "./Strip";

interface InvestmentsProps {
  selected: number;
  onAll: () => void;
  onOpen: (opened: { data: CoopInvestment; dataUser: MemberInvestment | false }) => void;
}

/** The investments in which members can take shares. */
export const Investments = ({ selected, onAll, onOpen }: InvestmentsProps) => (
  <Strip
    title="Investasi"
    onAll={onAll}
    read={useInvestments(selected)}
    renderItem={({ product, share }) => (
      <StripTile key={product.id} withButtons onPress={() => onOpen({ data: product, dataUser: share ?? false })}>
        <Images.investasi color="dodgerblue" style={{ flexShrink: 0 }} />
        <PressName style={{ flexShrink: 1 }}>
          <Text variant="caption">{product.business_unit}</Text>
          <Text variant="bold">{product.business_type}</Text>
        </PressName>
        <Share share={share} prefix="Rp " />
      </StripTile>
    )}
  />
);
