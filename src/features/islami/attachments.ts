import { navigate, navigationRef } from "../../core/navigation";

/** The name of the open tab. The attachment's back button leads there. */
function tabNow(): string | undefined {
  const root = navigationRef.getRootState();
  const tabs = root?.routes[root.index]?.state;
  return tabs?.routes[tabs.index ?? 0]?.name;
}

export const showPicture = (image: string): void =>
  navigate("main", {
    screen: "islami",
    params: { screen: "image_detail", initial: false, params: { data: { image }, from: tabNow() } },
  });

export const showDocument = (pdf: string): void =>
  navigate("main", {
    screen: "islami",
    params: { screen: "DetailBuku", initial: false, params: { pdf, from: tabNow() } },
  });
