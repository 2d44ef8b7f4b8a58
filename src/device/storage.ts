/** The device's plain key-value storage. Secrets go to the vault. */
export { default as storage } from "@react-native-async-storage/async-storage";
