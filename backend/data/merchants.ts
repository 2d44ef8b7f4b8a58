/** Shops where users can pay with the application, in the fields that the service returns for a shop's number. */
export const merchants = ["Kantin Putra", "Koperasi Baitul Vanora", "Laundry Sendang"].map((name, index) => ({
  id: index + 1,
  name,
  app_id: "id.orvane.app.mitra",
  account_merchant: 501 + index,
  account_institution: "101",
  account_no: `3010${String(index + 1).padStart(6, "0")}`,
}));
