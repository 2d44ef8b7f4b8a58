import { Vibration } from "react-native";
import { signal } from "../../src/device/signal";

const mockPhone = { silenced: false, sounds: 0 };

/** As on Android, a sound that has ended plays again once it is back at its beginning, unless it was paused. */
class MockPlayer {
  private goesOn = false;
  pause() {
    this.goesOn = false;
  }
  async seekTo() {
    if (this.goesOn) mockPhone.sounds++;
  }
  play() {
    if (mockPhone.silenced || this.goesOn) return;
    this.goesOn = true;
    mockPhone.sounds++;
  }
}
jest.mock("expo-audio", () => ({ createAudioPlayer: () => new MockPlayer(), setAudioModeAsync: async () => {} }));

test("each card gives one sound and vibrates, and a phone that was silenced since only vibrates", async () => {
  const vibrate = jest.spyOn(Vibration, "vibrate").mockImplementation(() => {});
  const sounds = [];
  for (const silenced of [false, false, true, false]) {
    mockPhone.silenced = silenced;
    signal();
    await new Promise(setImmediate);
    sounds.push(mockPhone.sounds);
  }
  expect(sounds).toEqual([1, 2, 2, 3]);
  expect(vibrate).toHaveBeenCalledTimes(4);
});
