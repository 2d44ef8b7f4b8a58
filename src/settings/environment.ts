/**
 * The settings that a build takes from environment variables. A release sets all of them. The values in this file
 * belong to the stand-in services of this repository, and give access to nothing else. Each variable's name is written
 * out in full, since the bundler replaces it by its value.
 */

/**
 * The address of the services, with "{service}" for a service's name. If empty, the stand-ins on the developer's
 * machine are used.
 */
export const servicesAddress = process.env.EXPO_PUBLIC_SERVICES ?? "";
/** The server of the demo institutions. If empty, the stand-ins' own is used. */
export const demoAddress = process.env.EXPO_PUBLIC_DEMO_SERVER ?? "";
/** The port of the stand-ins. */
export const standInPort = process.env.EXPO_PUBLIC_STAND_IN_PORT ?? "4010";
/**
 * The service that finds places by their names, and the key to it. A release without them doesn't offer that search.
 */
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

/**
 * The account for the demo institutions. A user who chooses such an institution finds it filled into the sign-in form.
 */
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

/** The id of the institution's cooperative. Empty if there is none: then the application shows nothing about one. */
export const cooperativeId = process.env.EXPO_PUBLIC_COOP_ID ?? "7";
/** The address of the cooperative's membership certificates. If empty, they come from the cooperative's own service. */
export const certificates = process.env.EXPO_PUBLIC_CERTIFICATES ?? "";

/** The address of the photo for campaigns that have none. If empty, a picture from the application is used. */
export const campaignPicture = process.env.EXPO_PUBLIC_CAMPAIGN_PICTURE ?? "";
/** The website on which everybody can read about the campaigns, and donate. */
export const donationSite = process.env.EXPO_PUBLIC_DONATION_SITE ?? "https://donasi.lumora.example";

/** The address at which the streaming site plays a video inside other pages. The video's id is appended. */
export const videoPlayer = "https://www.youtube.com/embed/";

/**
 * The address of the logos of mobile operators and e-wallets, with "{name}" for a logo's name. If empty, the assets
 * service has them.
 */
export const emblems = process.env.EXPO_PUBLIC_EMBLEMS ?? "";
/** An article in which one of the e-wallets explains its fee. */
export const topupFeeArticle =
  process.env.EXPO_PUBLIC_TOPUP_FEE_ARTICLE ?? "https://bantuan.lumora.example/biaya-topup";
