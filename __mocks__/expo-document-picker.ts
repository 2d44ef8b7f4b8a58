const document = { uri: "file:///kartu.pdf", name: "kartu.pdf", mimeType: "application/pdf" };

export const getDocumentAsync = jest.fn(async () => ({ assets: [document] as object[] | null }));
