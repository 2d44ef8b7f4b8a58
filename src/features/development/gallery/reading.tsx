import { type ReactNode, useState } from "react";
import { ScrollView } from "react-native";
import { CheckboxButton } from "../../../components/form/CheckboxButton";
import { Input } from "../../../components/form/Input";
import { ListRow } from "../../../components/list/ListRow";
import { MainButton } from "../../../components/look/MainButton";
import { Separator } from "../../../components/look/Separator";
import { TabButton } from "../../../components/look/TabButton";
import { Header } from "../../../components/page/Header";
import { baseAddress, join } from "../../../core/endpoints";
import { goBack, navigate, push } from "../../../core/navigation";
import { useInfiniteQuery } from "../../../core/queries";
import { Box, Text } from "../../../core/theme";
import type { DonationCampaign } from "../../../helpers/campaign";
import { AlumniCard, type AlumniRecord } from "../../alumni";
import { AyatItem, verseList, WorshipMenu } from "../../islami";
import { BeritaItem } from "../../reading";
import { DonationCard, DonationItem } from "../../ziswaf";

const assets = (path: string) => join(baseAddress("endpointAssets", "prod"), path);
const picture = (name: string) => assets(`pictures/${name}.svg`);

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const campaigns: DonationCampaign[] = [
  {
    id: 1,
    name: "Serambi timur masjid",
    img_1: picture("masjid-1"),
    balance: 500_000,
    balance_target: 2_000_000,
    active_until: inDays(12.5),
  },
  { id: 2, name: "Beasiswa santri yatim", img_1: null, balance: 7_250_000 },
  { id: 3, name: "Kitab untuk perpustakaan", img_1: picture("kitab-2"), balance: "3000000", balance_target: "2500000" },
];
const donation = {
  donation_name: "Serambi timur masjid",
  trx_code: "DN-0001",
  credit: 75_000,
  created_on: "2026-02-03 14:05:09",
};
const alumni: AlumniRecord[] = [
  { id: 1, user_id: -1, user_name: "Ahmad Fauzan", school_name: "MA Vanora", year_end: 2015, instagram: "fauzan" },
  { id: 2, user_id: -2, user_name: "Laila Hasna", school_name: "MTs Vanora", year_end: 2018 },
];
const menu = ["masjid", "kitab", "bukit", "gedung"].map((name) => ({
  alias: `development_${name}`,
  icon: picture(`${name}-3`),
  name,
}));

const openAlumni = (screen: "home_alumni" | "filter") =>
  navigate("main", { screen: "home", params: { screen: "alumni", params: { screen } } });

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap="s" marginBottom="l">
    <Text variant="title_2" marginHorizontal="m" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);

const Open = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Box marginHorizontal="m">
    <MainButton label={label} onPress={onPress} />
  </Box>
);

export default function Reading() {
  const [tab, setTab] = useState("Berita");
  const [checked, setChecked] = useState(false);
  const [name, setName] = useState("");
  const { paginatedData: verses } = useInfiniteQuery(verseList(112, 4));
  const [active, setActive] = useState<number | string>();
  return (
    <ScrollView contentContainerStyle={{ paddingVertical: 16 }}>
      <Section title="Pages">
        <Open label="Halaman Web" onPress={() => push("webview", { title: "Ujian Masuk", url: assets("page") })} />
        <Open label="Ujian" onPress={() => push("webview", { isExam: true, url: assets("page") })} />
        <Open label="Status Alumni" onPress={() => openAlumni("home_alumni")} />
        <Open label="Filter Alumni" onPress={() => openAlumni("filter")} />
        <Open
          label="Jadwal Sholat"
          onPress={() => navigate("main", { screen: "islami", params: { screen: "jadwal_solat", initial: false } })}
        />
        <Open label="Sukses" onPress={() => push("success", { text: "Pembayaran Anda telah kami terima." })} />
      </Section>
      <Section title="Cards">
        <BeritaItem title="Kemah santri di lereng" source="05/03/2026 14:07" image={picture("bukit-1")} underline />
        {verses.slice(0, 1).map(({ verse_number, ...verse }) => (
          <AyatItem key={verse_number} title="Al-Ikhlas" verseNumber={verse_number} {...verse} />
        ))}
        {campaigns.slice(0, 2).map((item) => (
          <Box key={item.id} marginHorizontal="m">
            <DonationItem item={item} onPress={() => {}} />
          </Box>
        ))}
        {campaigns.map((item) => (
          <DonationCard key={item.id} item={item} />
        ))}
        <DonationCard type="history" item={donation} />
        {alumni.map((data) => (
          <AlumniCard
            key={data.id}
            data={data}
            active={active}
            gotoDet={() => setActive(active === data.id ? undefined : data.id)}
            onPress={() => {}}
          />
        ))}
      </Section>
      <Section title="The oldest widgets">
        <Header title="Riwayat Donasi" onPress={goBack} />
        <Header title="Filter Alumni" onPress={goBack} secondary />
        <Box flexDirection="row" accessibilityRole="tablist">
          {["Berita", "Artikel"].map((title) => (
            <TabButton key={title} title={title} selected={title === tab} onPress={() => setTab(title)} />
          ))}
        </Box>
        <Separator />
        <ListRow title="Doa sebelum makan" />
        <ListRow title="Doa sebelum tidur" type="dark" />
        <ListRow title="Al-Fatihah (7 ayat)" type="quran-list" arab="الفاتحة" />
        <ListRow title="Maghrib" type="time-list" time="17:45" />
        <Box marginHorizontal="m">
          <Input label="Nama" value={name} onChangeText={setName} placeholder="Nama alumni" />
        </Box>
        <CheckboxButton text="Zakat Fitrah" active={checked} onPress={() => setChecked(!checked)} />
        <WorshipMenu menuList={menu} />
      </Section>
    </ScrollView>
  );
}
