const pick = (uri: string) => jest.fn(async () => ({ assets: [{ uri, mimeType: "image/jpeg" }] as object[] | null }));

export const launchCameraAsync = pick("file:///camera.jpg");
export const launchImageLibraryAsync = pick("file:///gallery.jpg");
