declare module "*.wav" {
  /** The sound's number among the application's files. */
  const sound: number;
  export default sound;
}
