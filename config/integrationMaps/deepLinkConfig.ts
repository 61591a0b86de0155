export const deepLinkConfig = { extractPatterns: [], openWithBrowser: [] };
