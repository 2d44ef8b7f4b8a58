import { StatePage } from "./StatePage";

export default function UnderConstruction() {
  return (
    <StatePage
      animation="under_construction"
      title="Fitur ini sedang dalam pengembangan."
      text="Hubungi kami untuk menyampaikan aspirasi Anda dan memberikan semangat."
      centred
    />
  );
}
