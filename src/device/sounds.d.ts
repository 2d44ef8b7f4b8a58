declare module "*.wav" {
  /** Its number among the application's files. */
  const sound: number;
  export default sound;
}
