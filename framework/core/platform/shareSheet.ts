import { Share } from 'react-native';

/** Offers a message to the phone's other apps. What becomes of it is the shopper's business. */
export const shareSheet = async (content: { title: string; message: string }) => {
  await Share.share(content).catch(() => {});
};
