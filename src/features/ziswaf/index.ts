export { DonationCard } from "./DonationCard";
export { DonationItem } from "./DonationItem";
