import { StatePage } from "../../../components/page/StatePage";

export default function Waiting() {
  return (
    <StatePage
      animation="waiting"
      title="Permintaan Anda telah kami sampaikan ke pengurus koperasi."
      text="Harap tunggu beberapa saat hingga permintaan Anda disetujui."
    />
  );
}
