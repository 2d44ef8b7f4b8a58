/**
 * What a build takes from its surroundings. A release sets every EXPO_PUBLIC_ value; the ones here belong to the stand-in
 * services of this repository and open nothing else. Each name is written out, since the bundler replaces it by its text.
 */

/** Every service's root address, "{service}" standing for its name; empty: the stand-ins on the developer's machine. */
export const servicesAddress = process.env.EXPO_PUBLIC_SERVICES ?? "";
/** The server of the demo institutions; empty: the stand-ins' own. */
export const demoAddress = process.env.EXPO_PUBLIC_DEMO_SERVER ?? "";
/** Where the stand-ins listen when no address is set. */
export const standInPort = process.env.EXPO_PUBLIC_STAND_IN_PORT ?? "4010";
/** The service that finds places by their names, with its key. A release that names none has no such search. */
export const placeSearch = {
  address: process.env.EXPO_PUBLIC_PLACE_SEARCH ?? "",
  key: process.env.EXPO_PUBLIC_PLACE_SEARCH_KEY ?? "",
};

export const credentials = {
  /** "name:password" of this client application. */
  client: process.env.EXPO_PUBLIC_CLIENT_CREDENTIAL ?? "lumora-dev:not-a-secret",
  accessToken: process.env.EXPO_PUBLIC_ACCESS_TOKEN ?? "development-access-token-for-stand-ins",
  geolocation: process.env.EXPO_PUBLIC_GEO_CREDENTIAL ?? "ZGV2ZWxvcG1lbnQ6Z2VvLXN0YW5kLWluLTAx",
};

/** Signs in to the demo institutions; choosing one of them fills the sign-in form with it. */
export const demoAccount = {
  phone: process.env.EXPO_PUBLIC_DEMO_PHONE ?? "081200000210",
  password: process.env.EXPO_PUBLIC_DEMO_PASSWORD ?? "246810",
};

/** The hosts whose https links open the application: the development API's and the admission site's. */
export const linkHosts = [
  process.env.EXPO_PUBLIC_API_LINK ?? "https://api.lumora.example",
  process.env.EXPO_PUBLIC_ADMISSION_LINK ?? "https://ppdb.lumora.example",
] as const;

export const contacts = {
  phone: process.env.EXPO_PUBLIC_ADMIN_PHONE ?? "6281200000101",
  email: process.env.EXPO_PUBLIC_ADMIN_EMAIL ?? "bantuan@lumora.example",
  website: process.env.EXPO_PUBLIC_WEBSITE ?? "https://lumora.example",
  instagram: process.env.EXPO_PUBLIC_INSTAGRAM ?? "https://instagram.example/lumora",
  youtube: process.env.EXPO_PUBLIC_YOUTUBE ?? "https://youtube.example/lumora",
  cooperative: process.env.EXPO_PUBLIC_COOP_PHONE ?? "6281200000102",
  logo: process.env.EXPO_PUBLIC_LOGO ?? "https://assets.lumora.example/assets?dir=logo&file=dunavi.png",
  transferCode: process.env.EXPO_PUBLIC_TRANSFER_CODE ?? "dunavi",
  transferAccount: process.env.EXPO_PUBLIC_TRANSFER_ACCOUNT ?? "0000000101",
};

/** The institution's cooperative; empty: it has none, and nothing of one shows. */
export const cooperativeId = process.env.EXPO_PUBLIC_COOP_ID ?? "7";
/** Where the certificates of the cooperative's members are; empty: its own service has them. */
export const certificates = process.env.EXPO_PUBLIC_CERTIFICATES ?? "";

/** The address of the photograph that stands for a campaign without one; empty: a bundled picture. */
export const campaignPicture = process.env.EXPO_PUBLIC_CAMPAIGN_PICTURE ?? "";
/** Where everybody can read about the campaigns and give to them. */
export const donationSite = process.env.EXPO_PUBLIC_DONATION_SITE ?? "https://donasi.lumora.example";

/** Where the streaming site shows a video inside other pages; its id follows. */
export const videoPlayer = "https://www.youtube.com/embed/";

/** Emblems of operators and e-wallets, "{name}" standing for each one's; empty: the service of files has them. */
export const emblems = process.env.EXPO_PUBLIC_EMBLEMS ?? "";
/** What one of the e-wallets says about its own fee. */
export const topupFeeArticle =
  process.env.EXPO_PUBLIC_TOPUP_FEE_ARTICLE ?? "https://bantuan.lumora.example/biaya-topup";
