import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFields } from '@/framework/core/store/hooks';

/** The layer over all of the app, for what a `ModalView` deep in a screen wants to show. */
export const ModalViewProvider = ({ children }: PropsWithChildren) => {
  const { visible, content } = useFields(({ modalView }) => ({ visible: modalView.visible, content: modalView.children }));
  return (
    <>
      {children}
      {visible && (
        <View style={styles.layer} testID="modalViewContainer">
          {content}
        </View>
      )}
    </>
  );
};

// Not a measured size: a browser's screen is the whole monitor, and the app only a part of it.
const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 999999 } });
