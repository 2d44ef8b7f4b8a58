export const captureRef = jest.fn(async () => "file:///cropped.jpg");
