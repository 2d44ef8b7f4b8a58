import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { next } from "../../backend/faults";
import { stackOf } from "../../src/components/page/routes";
import { goBack, navigate, navigationRef } from "../../src/core/navigation";
import { queryClient } from "../../src/core/queries";
import { NewsPreview } from "../../src/features/reading";
import { eventRoutes, newsRoutes } from "../../src/features/reading/routes";
import { renderScreen } from "../render";

const Stack = stackOf({ start: { screen: NewsPreview }, ...newsRoutes, ...eventRoutes });
const loaded = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

it("previews two news and then the articles, each opening its text", async () => {
  renderScreen(<Stack />);
  await screen.findByText("Adab menuntut ilmu");
  const titles = screen.getAllByText(/Santri Baitul Vanora|Perpustakaan baru|Adab menuntut|Kemah santri/);
  expect(titles.map(({ props }) => props.children)).toEqual([
    "Santri Baitul Vanora menggelar khataman Quran",
    "Perpustakaan baru dibuka untuk seluruh santri",
    "Adab menuntut ilmu",
  ]);
  fireEvent.press(screen.getByText("Adab menuntut ilmu"));
  await screen.findByText(/^Ilmu mendatangi mereka/);
});

it("shows the articles when the news can't be had, and nothing without both", async () => {
  next("GET", "news/list", "break");
  renderScreen(<Stack />);
  await screen.findByText("Adab menuntut ilmu");
  screen.getByText("Berita & Artikel");
  screen.unmount();
  queryClient.clear();

  next("GET", "news/list", "break");
  next("GET", "article/list", "break");
  renderScreen(<Stack />);
  await loaded();
  expect(screen.queryByText("Berita & Artikel")).not.toBeOnTheScreen();
});

it.each([
  ["main", "Event", "Tips belajar di asrama"],
  ["islami", "Tausiah", "Birrul walidain"],
] as const)("opens the %s list under the title %s", async (type, title, event) => {
  renderScreen(<Stack />);
  await loaded();
  act(() => navigate("event", { type }));
  fireEvent.press(await screen.findByText(event));
  await screen.findByRole("header", { name: event });
  act(goBack);
  expect(navigationRef.getCurrentOptions()).toMatchObject({ title });
});

it("offers another try when the events can't be had", async () => {
  renderScreen(<Stack />);
  await loaded();
  next("GET", "event/list", "break");
  act(() => navigate("event", { type: "main" }));
  fireEvent.press(await screen.findByText("Coba Lagi"));
  await screen.findByText("Tips belajar di asrama");
  expect(screen.queryByText("Coba Lagi")).not.toBeOnTheScreen();
});
